namespace Vantor.Client;

/// <summary>Opens one more socket in a piece, with a chance that grows with what is used up for it.</summary>
public sealed class WorkshopSocketIncrease : WorkshopPanel
{
    private Atlas _equipmentAtlas = null!;
    private GemSlot[] _gemSlots = [];
    private SceneObject _equipmentSocketInfo = null!, _materialObj = null!;
    private MaterialPlaces _materials = null!;
    private ScrollBar _chance = null!;
    private Label _percent = null!, _advice = null!;
    private ButtonController _currencyBtn = null!;

    private static ItemForm SocketPrice => Price(WorkShopRoot._materialInfo.SocketAddMaterial);
    private bool IsPossible => Target is { } piece && Materials.Count > 0 && piece.EnableAddSocket(WorkShopRoot._materialInfo);

    public override void Setup()
    {
        ShowBench("작업실_소켓자리없음", piece => piece.Socket < piece.GetEquipmentData()?.Socket);
        _equipmentSocketInfo.SetActive(Target != null);
        _materialObj.SetActive(Target != null);
        _materials.Setup(Materials);
        if (Target is { } piece && piece.GetEquipmentData() is { } row)
        {
            ActiveGemSlots(piece, row);
            int chance = row.GetSocketChance(Materials.Count);
            _advice.Text = StringHelper.GetString(Player.UserEquipmentList.Exists(other => other.Seq != piece.Seq && Page.CanTap(other)) ? "작업실_소켓재료" : "작업실_소켓재료없음");
            (_chance.Shown, _percent.Text) = (chance / 100f, StringHelper.GetPercent(chance));
        }
        _currencyBtn.Object.SetActive(Target != null);
        _currencyBtn.Offer(SocketPrice, "작업실_소켓증가", IsPossible);
        _currencyBtn._btnAction = OnClickIncreaseSocket;
    }

    /// <summary>The sockets that the piece has, and those that it can still get.</summary>
    private void ActiveGemSlots(UserEquipment piece, EquipmentData row)
    {
        for (int i = 0; i < _gemSlots.Length; i++)
        {
            _gemSlots[i].Object.Parent!.SetActive(i < row.Socket);
            _gemSlots[i].Show(i < piece.Socket, Player.GetItem(piece.Gems[i]) is { } gem && gem.GetGemData() is { } look ? _equipmentAtlas[look.Resource] : null);
        }
    }

    private void OnClickIncreaseSocket()
    {
        if (Materials.Count == 0) UIManager.Instance.SetToastMessage("토스트_소켓추가불가능");
        else if (util.EnoughItems([SocketPrice], util.MessageType.Box) && IsPossible) AskPrice(SocketPrice, "작업실_소켓증가", "작업실_소켓증가_확인", () => { if (IsPossible) _ = SendProtocol(Target!); });
    }

    private async Task SendProtocol(UserEquipment before)
    {
        var request = new EquipmentSocketIncrease
        {
            EquipmentIndex = before.Seq,
            MaterialEquipments = [.. Materials.SelectMany(piece => piece.GetGems()).Select(WorkshopRecycle.ToForm), .. Materials.Select(WorkshopRecycle.ToForm)],
        };
        try
        {
            if (await NetworkManager.Instance.RequestPromise<LocalResponse.EquipmentSocketIncrease>("equipment/socket-increase", request) is not { ResultCode: ProtocolEnum.ResultCode.Success } answer) return;
            ReceivePacketHandler.TakeReward(answer.ItemResult);
            Player.UpdateEquipment(answer.TargetEquipment);
            UIManager.Instance.PushPopup<WorkShopDogResultPopup>()?.Setup(LeftTabState.SocketIncrease, before.Socket < answer.TargetEquipment.Socket, answer.TargetEquipment, before);
            ReceivePacketHandler.ShowWorkedOn(answer.TargetEquipment);
        }
        catch (RequestFailedException e) { Log.Error("equipment/socket-increase", e); }
    }
}
