/*
 * Tells the factory base which kinds of effect exist and which settings their records have.
 * RegMods ties each kind's name to an effect class and a record class; RegProperties then runs
 * through the Reg methods of the partial class, which describe the settings kind by kind through
 * ModSchema. The kind's name is the only link between the two, and a setting's key has to match a
 * field of the record or of its rows. EnumCallBack and the edit handlers serve the editor and work
 * on the XML row being edited.
 */
using System.Xml;

/// <summary>The records of effects, and what can be seen of a battle beside its units.</summary>
public partial class EffectFactory : FactoryBase
{
    public override void Init()
    {
        // Comes first so that the name and pool limits below have the last word over anything the
        // base sets.
        base.Init();
        nameCN = "特效";
        _memoryPoolCapacityEach = 20;
        _memoryPoolCapacityTotal = 100;
    }

    public override void RegMods()
    {
        // A new kind needs a line here and its settings in one of the Reg methods, under exactly
        // the same name.
        RegMod(Skel, typeof(SkelEffect), typeof(SkelEffectCA));
        RegMod("角色选择效果", typeof(RoleSelectEffect), typeof(RoleSelectEffectCA));
        // Shares the record class of the world figure, so a field added to SkelEffectCA exists for
        // both kinds.
        RegMod(SkelUI, typeof(SkelUIEffect), typeof(SkelEffectCA));
        RegMod(Particles, typeof(EffectParticleBase), typeof(EffectParticleBaseCA));
        RegMod(Area, typeof(AttackAreaEffect), typeof(AttackAreaEffectCA));
        RegMod("音效", typeof(EffectSound), typeof(EffectSoundCA));
        RegMod("基础震动", typeof(ShakeEffectBase), typeof(ShakeEffectBaseCA));
        RegMod("角色受击震动", typeof(RoleShakeEffect), typeof(RoleShakeEffectCA));
        RegMod(Shadow, typeof(SpriteEffect), typeof(SpriteEffectCA));
        RegMod(Trail, typeof(TrailEffect), typeof(TrailEffectCA));
        RegMod(Ghost, typeof(GhostEffect), typeof(GhostEffectCA));
        RegMod("闪屏", typeof(EffectShine), typeof(EffectShineCA));
        RegMod("特效组", typeof(EffectGroup), typeof(EffectGroupCA));
        RegMod("轰炸组", typeof(EffectBomb), typeof(EffectBombCA));
        RegMod("冲击波", typeof(ShockWaveEffect), typeof(ShockWaveEffectCA));
        RegMod("冲击波2", typeof(ShockWaveEffectVariant), typeof(ShockWaveEffectCA));
        RegMod("冲击波倒放", typeof(ShockWaveEffectInverse), typeof(ShockWaveEffectCA));
        RegMod("径向模糊", typeof(RadialBlurEffect), typeof(RadialBlurEffectCA));
        // Uses the record of the flash, which is why RegScreens registers colour and fade for the
        // two together.
        RegMod("反色", typeof(InvertColorEffect), typeof(EffectShineCA));
        RegMod("吸入", typeof(TwirlEffect), typeof(TwirlEffectCA));
        RegMod("帧序列", typeof(EffectFrameSequence), typeof(EffectFrameSequenceCA));
        RegMod("相机聚焦", typeof(EffectCameraFocus), typeof(EffectCameraFocusCA));
        RegMod("视频", typeof(UIMovieEffect), typeof(UIMovieEffectCA));
        RegMod("预制件", typeof(TemplateEffect), typeof(TemplateEffectCA));
        RegMod("CutIn", typeof(CutInEffect), typeof(CutInEffectCA));
        RegMod("暂停游戏", typeof(EffectPause), typeof(EffectPauseCA));
        RegMod("Skel隐形", typeof(EffectFadeout), typeof(EffectFadeoutCA));
        RegMod("Skel冰冻", typeof(EffectFrozen), typeof(EffectFrozenCA));
        RegMod("逐帧震动", typeof(ShakeEffectPreFrame), typeof(ShakeEffectPreFrameCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        // The settings common to effects are registered ahead of those for single kinds.
        RegCommon(new ModSchema(this, ""));
        RegViews();
        RegFigures();
        RegShakes();
        RegPictures();
        RegGroups();
        RegScreens();
        RegTemplates();
        RegLast();
    }

    /// <summary>The names of a figure's animations, for the config editor.</summary>
    internal static string[] EnumCallBack(XmlElement row) =>
        row["resUrl"] is { } path && Partner.ManagerOrNone<ResManager>()?.GetSkeletonData(path.InnerText) is { } data ? [.. data.AnimationNames] : [];

    // The editor's own steps have nothing to count here.
    private static void aniTime_SNOnEdit(XmlElement row) { }

    /// <summary>
    /// RegFigures attaches this to totalFrame; the empty body leaves the typed number as it is.
    /// </summary>
    private static void totalFrameOnEdit(XmlElement row) { }

    /// <summary>
    /// Serves both the choice of animation and the refresh button, so neither changes the row.
    /// </summary>
    private static void GetAniNameOnEdit(XmlElement row) { }
}
