namespace ServerConnect.Protocol;

/// <summary>The kinds of requests.</summary>
public enum ProtocolType
{
    Login = 1, Register, Info, Index, Api, MainIndex, MainCancel, CharacterBreakThrough, CharacterAwake, CharacterChangeEquipment, ItemUse,
    BattleSetSquad, BattleStart, BattleReward, VisitorAccount, VisitorLogin, PhoneLogin, PhoneRegister, GetSecurityCode, ChangePassword,
}
