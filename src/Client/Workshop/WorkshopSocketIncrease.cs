/*
 * Opens a further socket in the target by using up other pieces, and shows the chance that the
 * picked ones give. Setup redraws from the page's selection; the button checks the selection and
 * the price, asks, and then sends. Unlike the other works, SendProtocol awaits the answer, updates
 * Player and opens the result itself, which is why the packet handler of the same name does
 * nothing.
 */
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
    /// <summary>
    /// The comparison with true makes a missing target count as not possible, so code behind this
    /// check may rely on Target.
    /// </summary>
    private bool IsPossible => Materials.Count > 0 && Target?.EnableAddSocket(WorkShopRoot._materialInfo) == true;

    public override void Setup()
    {
        ShowBench("작업실_소켓자리없음", piece => piece.Socket < piece.GetEquipmentData()?.Socket);
        _equipmentSocketInfo.SetActive(Target != null);
        _materialObj.SetActive(Target != null);
        _materials.Setup(Materials);

        if (Target is { } piece && piece.GetEquipmentData() is { } row)
        {
            ActiveGemSlots(piece, row);
            // Looks for any other owned piece that the page would accept, leaving out the target
            // by its Seq, to choose between asking for material and saying that there is none.
            bool hasMaterial = Player.UserEquipmentList.Exists(other => other.Seq != piece.Seq && Page.CanTap(other));
            _advice.Text = StringHelper.GetString(hasMaterial ? "작업실_소켓재료" : "작업실_소켓재료없음");

            int chance = row.GetSocketChance(Materials.Count);
            // The chance is in percent while the bar takes a fraction: 35 becomes 0.35.
            _chance.Shown = chance / 100f;
            _percent.Text = StringHelper.GetPercent(chance);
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
            // The index runs over the slots on screen, so Gems needs an entry for each of them,
            // closed sockets included.
            var gem = Player.GetItem(piece.Gems[i])?.GetGemData();
            // With 2 sockets open of 4 possible, places 0 to 3 are visible, 0 and 1 are drawn as
            // open, and later ones are hidden.
            _gemSlots[i].Object.Parent!.SetActive(i < row.Socket);
            _gemSlots[i].Show(i < piece.Socket, gem == null ? null : _equipmentAtlas[gem.Resource]);
        }
    }

    private void OnClickIncreaseSocket()
    {
        // Checked on its own, so that a missing material gets its own toast instead of a silent
        // return.
        if (Materials.Count == 0)
        {
            UIManager.Instance.SetToastMessage("토스트_소켓추가불가능");
            return;
        }
        if (!util.EnoughItems([SocketPrice], util.MessageType.Box) || !IsPossible) return;

        AskPrice(SocketPrice, "작업실_소켓증가", "작업실_소켓증가_확인", () =>
        {
            // Checked again, since the selection may have changed while the question was open. The
            // task is not awaited, so SendProtocol catches a failed request itself.
            if (IsPossible) _ = SendProtocol(Target!);
        });
    }

    /// <summary>
    /// The target comes as a parameter, so the comparison after the wait uses the piece that was
    /// sent, even if the page has another by then.
    /// </summary>
    private async Task SendProtocol(UserEquipment before)
    {
        // Gems set in the material pieces are named in the request next to the pieces themselves.
        var gems = Materials.SelectMany(piece => piece.GetGems());
        var request = new EquipmentSocketIncrease
        {
            EquipmentIndex = before.Seq,
            MaterialEquipments = [.. gems.Select(WorkshopRecycle.ToForm), .. Materials.Select(WorkshopRecycle.ToForm)],
        };
        try
        {
            var answer = await NetworkManager.Instance
                .RequestPromise<LocalResponse.EquipmentSocketIncrease>("equipment/socket-increase", request);
            if (answer is not { ResultCode: ProtocolEnum.ResultCode.Success }) return;

            var after = answer.TargetEquipment;
            ReceivePacketHandler.TakeReward(answer.ItemResult);
            Player.UpdateEquipment(after);

            // Success is read from the socket count, not the result code: 2 to 3 has worked, 2 to
            // 2 has not.
            bool hasGrown = before.Socket < after.Socket;
            UIManager.Instance.PushPopup<WorkShopDogResultPopup>()?.Setup(LeftTabState.SocketIncrease, hasGrown, after, before);
            ReceivePacketHandler.ShowWorkedOn(after);
        }
        catch (RequestFailedException e)
        {
            Log.Error("equipment/socket-increase", e);
        }
    }
}
