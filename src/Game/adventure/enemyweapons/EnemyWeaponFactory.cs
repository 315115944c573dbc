/// <summary>The records of the weapons of the arena's foes.</summary>
public class EnemyWeaponFactory : FactoryBase
{
    private const string Placing = "指定位置生成武器模型", Summoning = "指定位置召唤单位模型", Firing = "基础发射武器模型";
    private const string Spinning = "持续范围攻击武器模型", Striking = "近战武器模型";

    public override void Init()
    {
        base.Init();
        nameCN = "大冒险敌人武器";
    }

    public override void RegMods()
    {
        base.RegMods();
        RegMod("EnemyWeapon", typeof(EnemyNormalWeapon), typeof(EnemyWeaponCA));
        RegMod(Placing, typeof(EnemyPostionWeapon), typeof(EnemyPostionWeaponCA));
        RegMod(Summoning, typeof(EnemySummonWeapon), typeof(EnemySummonWeaponCA));
        RegMod(Firing, typeof(EnemyNormalWeapon), typeof(EnemyNormalWeaponCA));
        RegMod(Spinning, typeof(EnemyLoopRangeWeapon), typeof(EnemyLoopRangeWeaponCA));
        RegMod(Striking, typeof(EnemyMeetleWeapon), typeof(EnemyMeetleWeaponCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        var all = new ModSchema(this, "");
        all.Word("name", "武器名称");
        all.Word("modeUrl", "武器模型");
        all.Word("animeName", "武器动作");
        all.Flag("animeLoop", "动作循环");
        all.Flag("isAtkStopMove", "攻击时是否静止", "False");
        all.Whole("damage", "武器伤害", "0");
        all.Flag("hasCollider", "武器攻击判定", "False");
        all.Number("cd", "武器冷却", "0");
        all.Reference("audio", "攻击音效", "SoundFactory");
        new ModSchema(this, Summoning).Reference("unitid", "单位id", "AdvUnitFactory");
        RegRelease(new(this, Summoning));
        new ModSchema(this, Placing).Reference("bulletid", "子弹id", "AdvBulletFactory");
        RegRelease(new(this, Placing));
        RegFiring(new(this, Firing));
        RegSpinning(new(this, Spinning));
        RegStriking(new(this, Striking));
    }

    private static void RegRelease(in ModSchema schema)
    {
        schema.Number("genAngle", "生成角度", "0");
        schema.Number("genDistance", "生成距离", "0");
        schema.Number("genLastAngle", "生成位置偏角", "0");
        schema.Number("genLastOffsets", "生成位置偏移量", "0");
        schema.Whole("lineLength", "单行数量", "0");
        schema.Number("newlineAngle", "换行偏移角", "0");
        schema.Number("newlineOffset", "换行偏移量", "0");
        schema.Whole("genBulletCount", "生成数量", "0");
        schema.Whole("bulletCount", "子弹总数", "0");
        schema.Whole("bulletEvery", "弹夹弹数", "0");
        schema.Whole("attackTotal", "攻击总时长", "0");
        schema.Whole("attackPer", "攻击触发帧", "0");
    }

    private static void RegFiring(in ModSchema schema)
    {
        schema.Reference("bulletid", "子弹id", "AdvBulletFactory");
        schema.Number("shootAngle", "发射角度", "0");
        schema.Number("shootDeltaTime", "发射间隔", "0");
        schema.Choice<enShootType>("shootType", "发射方式");
        schema.Number("bulletInterval", "子弹间距", "0");
        schema.Whole("bulletCountEvery", "单次数量", "0");
        schema.Whole("clipMax", "弹夹数量", "0");
        schema.Whole("bulletMax", "弹夹弹数", "0");
        schema.Number("reloadingTime", "装填时间", "0");
        schema.Number("fireShootDir", "开火方向", "0");
        schema.Whole("attackTotal", "攻击总帧数", "0");
    }

    private static void RegSpinning(in ModSchema schema)
    {
        schema.Reference("bulletid", "子弹id", "AdvBulletFactory");
        schema.Number("shootAngle", "发射角度", "0");
        schema.Number("shootDistance", "发射距离", "0");
        schema.Flag("isFollow", "是否跟随", "False");
        schema.Number("rotAngle", "旋转角度", "0");
        schema.Number("rotSpeed", "旋转速度", "0");
        schema.Whole("initCnt", "生成数量", "0");
        schema.Whole("bulletMax", "子弹总数", "0");
        schema.Whole("clipMax", "弹夹弹数", "0");
        schema.Number("bulletInterval", "子弹间隔", "0");
        schema.Whole("keepPer", "是否持续", "0");
        schema.Whole("attackPer", "攻击触发帧数", "0");
    }

    private static void RegStriking(in ModSchema schema)
    {
        schema.Number("fxDistance", "特效显示距离", "0");
        schema.Flag("fxHasCollider", "特效攻击判定", "False");
        schema.Flag("isDie", "即死", "false");
        schema.Whole("attackTotal", "攻击总帧数", "0");
        schema.Whole("attackPer", "攻击触发帧数", "0");
        schema.Whole("attackTime", "攻击次数", "0");
    }
}
