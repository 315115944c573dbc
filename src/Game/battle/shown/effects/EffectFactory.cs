using System.Xml;

/// <summary>The records of effects: all visuals of a battle besides its units.</summary>
public class EffectFactory : FactoryBase
{
    internal const string Skel = "Skel特效";
    internal const string Ring = "角色选择效果";
    internal const string Particles = "粒子特效";
    internal const string Group = "特效组";
    internal const string Bombs = "轰炸组";
    internal const string Template = "预制件";

    // Kinds that share properties; the records' attributes refer to these names.
    internal const string Figures = $"{Skel},{SkelUI}";
    internal const string Styled = $"{Skel},{Bombs}";
    internal const string Grounded = $"{Figures},{Ring},攻击区域,阴影";
    internal const string Seen = $"{Grounded},{Particles},拖尾,残影";
    internal const string Sorted = $"{Seen},闪屏,吸入";
    internal const string Overlays = $"视频,{Template}";

    private const string SkelUI = "SkelUI特效";

    private const string OfBombsAndRows =
        "scaleFrame startRotation randomRotation offsetX randomOffsetX offsetY randomOffsetY scaleX randomScaleX scaleY randomScaleY "
        + "isChangeColor r g b a isChangeAlpha startFrameAlpha endFrameAlpha startAlpha endAlpha "
        + "isChangeScale startFrameScale endFrameScale startScaleX endScaleX startScaleY endScaleY "
        + "isPositionTween startFramePositionTween endFramePositionTween startSpeedX randomSpeedX startSpeedY randomSpeedY "
        + "isRotationTween startFrameRotationTween endFrameRotationTween startRotationSpeed randomRotationSpeed";

    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "特效";
        _memoryPoolCapacityEach = 20;
        _memoryPoolCapacityTotal = 100;
    }

    public override void RegMods()
    {
        RegMod(Skel, typeof(SkelEffect), typeof(SkelEffectCA));
        RegMod(Ring, typeof(RoleSelectEffect), typeof(RoleSelectEffectCA));
        RegMod(SkelUI, typeof(SkelUIEffect), typeof(SkelEffectCA));
        RegMod(Particles, typeof(EffectParticleBase), typeof(EffectParticleBaseCA));
        RegMod("攻击区域", typeof(AttackAreaEffect), typeof(AttackAreaEffectCA));
        RegMod("音效", typeof(EffectSound), typeof(EffectSoundCA));
        RegMod("基础震动", typeof(ShakeEffectBase), typeof(ShakeEffectBaseCA));
        RegMod("角色受击震动", typeof(RoleShakeEffect), typeof(RoleShakeEffectCA));
        RegMod("阴影", typeof(SpriteEffect), typeof(SpriteEffectCA));
        RegMod("拖尾", typeof(TrailEffect), typeof(TrailEffectCA));
        RegMod("残影", typeof(GhostEffect), typeof(GhostEffectCA));
        RegMod("闪屏", typeof(EffectShine), typeof(EffectShineCA));
        RegMod(Group, typeof(EffectGroup), typeof(EffectGroupCA));
        RegMod(Bombs, typeof(EffectBomb), typeof(EffectBombCA));
        RegMod("冲击波", typeof(ShockWaveEffect), typeof(ShockWaveEffectCA));
        RegMod("冲击波2", typeof(ShockWaveEffectVariant), typeof(ShockWaveEffectCA));
        RegMod("冲击波倒放", typeof(ShockWaveEffectInverse), typeof(ShockWaveEffectCA));
        RegMod("径向模糊", typeof(RadialBlurEffect), typeof(RadialBlurEffectCA));
        RegMod("反色", typeof(InvertColorEffect), typeof(EffectShineCA));
        RegMod("吸入", typeof(TwirlEffect), typeof(TwirlEffectCA));
        RegMod("帧序列", typeof(EffectFrameSequence), typeof(EffectFrameSequenceCA));
        RegMod("相机聚焦", typeof(EffectCameraFocus), typeof(EffectCameraFocusCA));
        RegMod("视频", typeof(UIMovieEffect), typeof(UIMovieEffectCA));
        RegMod(Template, typeof(TemplateEffect), typeof(TemplateEffectCA));
        RegMod("CutIn", typeof(CutInEffect), typeof(CutInEffectCA));
        RegMod("暂停游戏", typeof(EffectPause), typeof(EffectPauseCA));
        RegMod("Skel隐形", typeof(EffectFadeout), typeof(EffectFadeoutCA));
        RegMod("Skel冰冻", typeof(EffectFrozen), typeof(EffectFrozenCA));
        RegMod("逐帧震动", typeof(ShakeEffectPreFrame), typeof(ShakeEffectPreFrameCA));
    }

    public override void RegProperties()
    {
        base.RegProperties();
        // This separator ends the properties of all kinds. Those of single kinds, which follow it, are already registered.
        new ModSchema(this, "", after: nameof(EffectCA.customSortOrder)).Line("");
        RegGroupRows();
        OfferAnimations(this);
    }

    /// <summary>Makes the config editor offer the animations of the record's own skeleton.</summary>
    internal static void OfferAnimations(FactoryBase factory)
    {
        foreach (var property in factory.ModNames.SelectMany(kind => factory.GetMod(kind)!.propertyList))
            if (property.type == (int)Enum_System.PropertyType.Enum && property.name.EndsWith("AniName", StringComparison.OrdinalIgnoreCase))
                property.enumOption = AnimationsOf;
    }

    private static string[] AnimationsOf(XmlElement row) =>
        row["resUrl"] is { } path && Partner.ManagerOrNone<ResManager>()?.GetSkeletonData(path.InnerText) is { } data ? [.. data.AnimationNames] : [];

    // The properties of each row's effect are the same as those of a bombardment's effects.
    private void RegGroupRows()
    {
        var rows = new ModSchema(this, Group, after: nameof(EffectCA.isFollowByFootPoint));
        rows.List<EffectGroupFVO>(nameof(EffectGroupCA.effectList), "特效列表", "delayFrame#effectId");
        rows.Reference(nameof(EffectGroupFVO.effectId), "特效", nameof(EffectFactory));
        rows.Whole(nameof(EffectGroupFVO.delayFrame), "延迟播放帧数");
        var bombs = GetMod(Bombs)!;
        foreach (var name in OfBombsAndRows.Split(' '))
        {
            var property = bombs.GetPrimaryPropertyVO(name)!;
            RegProperty(name, (Enum_System.PropertyType)property.type, $"{property.des}|{property.memo}").declared = () => (property.arg0, property.arg1);
        }
        rows.End();
    }
}
