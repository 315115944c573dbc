public partial class GameSetting
{
    public long roleOffsetZ_SN = -10000;
    public long roleOffsetZ_SNMax = -20000;
    public long roleOffsetZ_SNMin = -70000;

    /// <summary>The tilt of the battle's sprites, and of their height above the ground, in the 3D world.</summary>
    public Quaternion viewRotation = Quaternion.Identity;

    public float unitViewScaleTween = 0.02f;
    public Color ColorBeHit = Color.White;
    public float viewColorBeHitPhase = 0.5f;
    public Color ColorAttackTest = new(1, 0, 0);
    public float viewColorAttackTestPhase = 0.5f;
    public Color ColorHealTest = new(0, 1, 0);
    public float viewColorHealTestPhase = 0.5f;
    public int hitEffectFrame = 3;
    public int soundChannelMax = 16;
    public Color redCardColor = Color.White;
    public Color redCardGrayColor = new(0.5f, 0.32f, 0);

    public int effectShineBehind = 900;
    public int effectGroundStartIndex = 1000;
    public int effectViewStartIndex = 2000;
    public int effectTopStartIndex = 3000;
    public int hitEffectStartIndex = 4000;
    public int effectShineTopIndex = 5000;
    public int effectAboveShineIndex = 5100;
    public int bgFrontStartIndex = 10000;

    public Color areaColorRed = new(0.8f, 0.3f, 0);
    public Color areaColorYellow = new(1, 0.76f, 0.1f);
    public Color areaColorBlue = new(0.24f, 0.55f, 1);
    public Color areaColorGreen = new(0.08f, 0.73f, 0.31f);
    public Color areaColorPurple = new(0.37f, 0.23f, 0.87f);
    public Color areaColorBlack = new(0, 0, 0);

    public Color hpBarColorAlly = new(0.39f, 0.83f, 0.46f);
    public Color hpTweenColorAlly = new(0.58f, 1, 0.67f);
    public Color hpBarColorEnemy = new(0.89f, 0.02f, 0.02f);
    public Color hpTweenColorEnemy = new(1, 0.46f, 0.4f);
    public Color hpBarColorNeutral = new(1, 0.91f, 0.4f);
    public Color hpTweenColorNeutral = new(0.99f, 0.98f, 0);
    public Color barColorShield = new(0.93f, 0.93f, 0.93f, 0.8f);
    public Color tweenColorShield = new(0.76f, 0.76f, 0.76f, 0.8f);

    public long battleZCenterSN = -30000;
    public float findTargetZOffset = 1;
    public bool isUseShadowEffect;
    public bool bDoublePlay;
    public int cardMax = 199;
    public int cardStoragePoolMax = 99;
    public int handCardNumMax = 30;

    /// <summary>Battle frames between playing a card and its unit's action.</summary>
    public int cardActionDelay;

    public int bulletTimeDelayFrame = 6;
    public long lineDistance_SN = 33000;
    public long RoleDis0to1 = 25000;
    public long atkSpeedOrigin_SN = 1000000;
    public long atkSpeedMin_SN = 10000;
    public long atkSpeedMax_SN = 2000000;
    public long atkSpeedBase_SN = 2000000;
    public int GhostEffectLimitLow = 50;
    public int GhostEffectLimitHigh = 80;
    public float bgFrontFadeTime = 1;

    /// <summary>The positions of a team's roles, indexed by the number of roles.</summary>
    public List<List<RolePositionVO>> roleDistanceSNList =
    [
        [],
        [new(20000, -30001)],
        [new(30000, -48001), new(15000, -15001)],
        [new(30000, -59501), new(22000, -31001), new(12000, -10001)],
        [new(30000, -66501), new(25000, -46001), new(20000, -23001), new(15000, -15001)],
        [new(30000, -66501), new(25000, -48001), new(20000, -31401), new(15000, -15001), new(10000, -1)],
    ];
}
