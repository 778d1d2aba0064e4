namespace Vantor.Client;

/// <summary>
/// The player's rules by the names that screens use: the signed-in player, the season and the server's clock are filled in,
/// and what the player must know about a refusal is shown.
/// </summary>
public static class PlayerMembers
{
    private static int Season => MultiPlayManager.InstanceOrNone?.MultiplaySeasonId ?? -1;

    extension(UserInfo player)
    {
        public int GetActiveOptionId(long seqId) => player.GetActiveOptionId(seqId, Now);
        public void ArrangeUserItemList() => player.ArrangeUserItemList(Now);

        /// <summary>Whether the bag takes what is to be given. Tells when it is full, and leads there.</summary>
        public bool HasRoomFor(params List<ItemForm> items)
        {
            bool hasRoom = player.IsPossibleAddItem(items);
            if (!hasRoom) TellFull();
            return hasRoom;
        }

        /// <summary>The same for things that are not known yet: one free place is enough.</summary>
        public bool HasRoom()
        {
            bool hasRoom = player.CheckUsingInventorySlot();
            if (!hasRoom) TellFull();
            return hasRoom;
        }

        public bool GainsBy(UserEquipment piece) => player.GainsBy(piece, Season);
        public List<UserEquipment> GetMaterials(ItemForm material, long count) => player.GetMaterials(material, count, Season);

        /// <summary>Whether the player is strong enough for a chapter, by what it recommends. Tells what is missing.</summary>
        public bool CheckSingleModeStat(int chapterId, Action? okEvent = null, Action? cancelEvent = null)
        {
            var missing = player.GetStatShortfalls(chapterId).ConvertAll(lack =>
                StringHelper.GetStringFormat($"싱글_스탯표기_{EnumUtil.GetDescription(lack.Stat)}_일반", lack.Missing));
            if (missing.Count > 0) TellMissing(MessageBoxType.Ok, missing, okEvent, cancelEvent);
            return missing.Count == 0;
        }

        /// <summary>The same for the race, which the player may enter all the same.</summary>
        public bool CheckMultiModeStat(Action? okEvent = null, Action? cancelEvent = null)
        {
            var race = MultiPlayManager.Instance;
            var missing = player.GetRaceStatShortfalls(race.MultiplayRiftGrade, race.MultiPlaySeasonExp).ConvertAll(stat =>
                StringHelper.GetString($"스탯표기_{EnumUtil.GetDescription(stat)}_일반"));
            if (missing.Count > 0) TellMissing(MessageBoxType.OkCancel, missing, okEvent, cancelEvent);
            return missing.Count == 0;
        }
    }

    /// <summary>Who stands before the open bag needs no way there.</summary>
    private static void TellFull()
    {
        var ui = UIManager.Instance;
        if (ui.Find<EquipmentRoot>() != null) MessageBoxConfirm.Notify("OK팝업_인벤토리MAX");
        else MessageBoxConfirm.Ask("OK팝업_인벤토리MAX_이동", GoThere);

        void GoThere() => _ = ui.ContentsMove(MissionMoveType.Scene_Inventory, ui.ClosePopups);
    }

    private static void TellMissing(MessageBoxType type, List<string> missing, Action? ok, Action? cancel)
    {
        const string text = "아웃게임_플레이팝업_권장스탯제한";
        var dialog = UIManager.Instance.PushPopup<MessageBoxConfirm>();
        dialog?.SetupParamMsg(type, text, ok, cancel, title: null, StringHelper.ListOf(missing));
    }

    extension(UserEquipment piece)
    {
        /// <summary>The gems on it, three places, 0 where none is.</summary>
        public long[] Gems => piece.GetGemPlaces(Player);
        public List<UserItem> GetGems() => piece.GetGems(Player);
        public UserItem? GetGem(long seqId) => piece.GetGem(Player, seqId);
        public bool ContainGem(long gemSeqId) => piece.ContainGem(Player, gemSeqId);
        public bool EnableTranscendence(bool isToast = false) => piece.EnableTranscendence(Player);
        public bool EnableMountGem(UpgradeMaterialInfoData info) => piece.EnableMountGem(Player, info);
        public bool EnableReleaseGem(UpgradeMaterialInfoData info) => piece.EnableReleaseGem(Player, info);
        public bool EnableAddSocket(UpgradeMaterialInfoData info) => piece.EnableAddSocket(Player, info);

        public Regret GetRegret(UserEquipment? target = null) => piece.GetRegret(Player, Season, target);
        public bool IsSpareFor(UserEquipment target) => piece.IsSpareFor(target, Player, Season);

        /// <param name="containRecommandLv">a piece that is too good for the current character gives only a part</param>
        public int GetBasicStatusValue(bool containRecommandLv) => containRecommandLv
            ? piece.GetBasicStatusValue(Player.GetCurrentCharacter())
            : piece.GetBasicStatusValue();

        /// <summary>Whether it can be worn now. Tells when its season is over.</summary>
        public bool EquipmentSetOnCheck()
        {
            if (piece.GetEquipmentData() is { } row && row.IsWearable(Season)) return true;
            MessageBoxConfirm.Notify("토스트_구시즌장비장착불가");
            return false;
        }
    }

    extension(InGameInfo run)
    {
        public int GetStatValue(EquipmentBasicStatusType type) => run.GetStatValue(Player, type);
        public UserEquipment? GetSlotEquipment(string skillId) => Player.GetSlotEquipment(skillId);
    }

    extension(UserAttendance attendance)
    {
        public int GetPossibleADDay() => attendance.GetPossibleADDay(Now);

        /// <summary>Whether a gift waits: one that was earned, or one that an ad would bring early.</summary>
        public bool IsCheckAlert()
        {
            if (attendance.IsRewardPossbile()) return true;

            bool areFilmsOn = Table.Get<TableGlobalData>().GetGlobalDataValue(Global_Data.ATTENDANCE_AD_ACTIVE) == 1;
            if (!areFilmsOn || attendance.RewardCount > 6) return false;
            if (attendance.GetPossibleADDay() <= attendance.RewardCount) return false;

            var ad = Table.Get<TableAd>().GetRows().Find(row => row.RewardType == AdRewardType.Attendance);
            var watched = Data.AdList.Find(held => held.AdId == ad?.Id);
            return watched == null || Player.GetNextDailyView(ad!, watched, Now) == null;
        }
    }

    extension(UserBattlePass pass)
    {
        public bool RefreshDailyLimit() => pass.RefreshDailyLimit(Now);
    }
}
