public partial class EffectFactory
{
    /// <summary>
    /// These names tie a kind's classes, given in RegMods, to its settings. Kinds without a
    /// constant repeat the same text in both places, and the two spellings must agree.
    /// </summary>
    private const string Skel = "Skel特效";
    private const string SkelUI = "SkelUI特效";
    private const string Particles = "粒子特效";
    private const string Area = "攻击区域";
    private const string Shadow = "阴影";
    private const string Trail = "拖尾";
    private const string Ghost = "残影";
    /// <summary>
    /// From here on each constant is a comma-joined list for ModSchema, and each list contains the
    /// one before it: two kinds here, four in Grounded, six in Sorted, seven in Seen. A kind added
    /// to an inner list therefore gets the settings of the outer ones as well.
    /// </summary>
    private const string Figures = $"{Skel},{SkelUI}";
    private const string Grounded = $"{Figures},{Area},{Shadow}";
    private const string Sorted = $"{Grounded},{Trail},{Particles}";
    private const string Seen = $"{Sorted},{Ghost}";

    /// <summary>
    /// What is registered here is declared in EffectCA itself, so every record in this factory that
    /// derives from it has the fields.
    /// </summary>
    private static void RegCommon(ModSchema schema)
    {
        schema.Flag("isCantPauseByEffectPause", "不会被暂停|不会被暂停效果暂停", "False");
        schema.Line("随机性配置");
        RegVariation(schema);
    }

    // Rows of groups have them too, and then the turn comes first as well.
    private static void RegVariation(ModSchema schema)
    {
        // Each value is followed by the width of its random spread. Spreads default to 0 and
        // scales to 1, so an untouched record shows the effect unturned, in place and at its own
        // size.
        schema.Number("startRotation", "起始角度", "0");
        schema.Number("randomRotation", "随机角度范围", "0");
        schema.Number("offsetX", "x轴偏移", "0");
        schema.Number("randomOffsetX", "随机x轴范围", "0");
        schema.Number("offsetY", "y轴偏移", "0");
        schema.Number("randomOffsetY", "随机Y轴范围", "0");
        schema.Number("scaleX", "x轴缩放", "1");
        schema.Number("randomScaleX", "随机X轴范围", "0");
        schema.Number("scaleY", "y轴缩放", "1");
        schema.Number("randomScaleY", "随机Y轴范围", "0");
    }

    /// <summary>
    /// Kinds in Sorted get this from RegViews. The others that need a layer, such as the ghost, the
    /// ring and the film, call it themselves, so adding one of them to Sorted would register the
    /// pair twice.
    /// </summary>
    private static void RegSorting(ModSchema schema, string label = "排列渲染层级")
    {
        schema.Flag("isSortOrder", label, "True");
        // The choices come from the enum, while EffectCA keeps the chosen one as text.
        schema.Choice<Enum_Effect.Enum_EffectOrder>("sortOrder", "特效层级");
    }

    private void RegViews()
    {
        // Depth is scaled for particles and trails only; the other kinds have just the x and y
        // scales of RegVariation.
        var deep = new ModSchema(this, $"{Particles},{Trail}");
        deep.Number("scaleZ", "z轴缩放", "1");
        deep.Number("randomScaleZ", "随机Z轴范围", "0");
        var all = new ModSchema(this, "");
        all.Flag("isUI", "UI特效|勾了放到Canvas", "False");
        all.Flag("centred", "居中", "False");
        all.Flag("isCardTotalEffect", "卡牌特效正反都显示", "False");
        all.Flag("isCustomOrder", "是否自定义层级", "False");
        all.Whole("customSortOrder", "自定义层级", "0");
        all.Line("");
        var seen = new ModSchema(this, Seen);
        seen.Flag("isLoop", "循环播放", "false");
        // Read together with isLoop; -1 stands for no limit, so a looping effect with the default
        // has no end of its own.
        seen.Whole("loopFrame", "循环播放帧数|勾上Loop后生效，-1代表无限时间", "-1");
        // By its label the value counts from 0 upwards, so the default of -1 leaves it without
        // effect.
        new ModSchema(this, Particles).Whole("duration", "持续帧数|>=0才生效", "-1");
        seen.Flag("isNeedRotate", "镜头角度偏转", "True");
        // Narrower than the setting before it: trails, particles and ghosts are left out.
        new ModSchema(this, Grounded).Flag("isCountStateY", "计算状态的Y轴偏转", "True");
        RegSorting(new ModSchema(this, Sorted));
    }

    private void RegShakes()
    {
        // Only the swinging shake has these. The shake written frame by frame shares the two flags
        // below and gets its rows in RegLast.
        var swing = new ModSchema(this, "基础震动");
        swing.Choice<Enum_Common.Axis>("axis", "震动轴");
        swing.Number("amplitude", "振幅", "0");
        swing.Whole("time", "震动次数", "0");
        // Frames to the peak of a swing, not the length of the whole shake; the number of swings
        // is in time.
        swing.Whole("duration", "到达峰值帧数", "0");
        var shakes = new ModSchema(this, "基础震动,逐帧震动");
        shakes.Flag("isUIShake", "是否影响UI", "False");
        shakes.Flag("isEnvShake", "是否影响场景", "True");
    }

    private void RegPictures()
    {
        var shadow = new ModSchema(this, Shadow);
        shadow.Path("resUrl", "素材路径");
        // Keys that end in _SN go through Exact in place of Number, here as for aniTime_SN.
        shadow.Exact("maxScale_SN", "放大上限", "1");
        shadow.Exact("minScale_SN", "缩小下限", "0.1");
        new ModSchema(this, $"{Trail},{Particles}").Path("prefabUrl", "预设体路径");
        new ModSchema(this, Trail).Whole("keepFrameAfterHit", "延迟帧数", "0");
        RegGhost(new ModSchema(this, Ghost));
        RegRing();
        var push = new ModSchema(this, "角色受击震动");
        // The label gives metres at 100 pixels each, so 0.05 means 5 pixels a frame.
        push.Number("xPerFrame", "X每帧偏移|单位是米，100倍像素", "1");
        // By its label this is half the course, so 3 stands for 6 frames in all.
        push.Whole("duration", "半程帧数", "1");
    }

    private static void RegGhost(ModSchema schema)
    {
        schema.Whole("duration", "持续帧数", "0");
        schema.Whole("maskColorR", "遮罩颜色R", "0");
        schema.Whole("maskColorG", "遮罩颜色G", "0");
        schema.Whole("maskColorB", "遮罩颜色B", "0");
        schema.Number("textureFade", "遮罩透明度", "0");
        schema.Number("alpha", "残影透明度", "1");
        schema.Path("shaderPath", "shader路径");
        // Needed here because Ghost is in Seen but not in Sorted.
        RegSorting(schema);
    }

    private void RegRing()
    {
        // This kind is in none of the shared lists, so loop, rotation, state and layer settings
        // are repeated below. A change to their defaults in RegViews does not reach it.
        const string ring = "角色选择效果";
        var schema = new ModSchema(this, ring);
        schema.Path("resUrl", "素材路径");
        // One plain animation and one for each of five card colours, all chosen from the same
        // figure: EnumCallBack reads the resUrl of the row.
        foreach (var (key, label) in new[]
        {
            ("aniName", "动画名称"), ("redAniName", "红牌动画名称"), ("greenAniName", "绿牌动画名称"), ("blueAniName", "蓝牌动画名称"),
            ("purpleAniName", "紫牌动画名称"), ("yellowAniName", "黄牌动画名称"),
        })
            RegProperty(ring, key, Enum_System.PropertyType.Enum, label, new[] { "" }).enumOption = EnumCallBack;
        schema.Whole("totalFrame", "帧数", "1");
        schema.Flag("isLoop", "循环播放", "false");
        schema.Whole("loopFrame", "循环播放帧数|勾上Loop后生效，-1代表无限时间", "-1");
        schema.Flag("isNeedRotate", "镜头角度偏转", "True");
        schema.Flag("isCountStateY", "计算状态的Y轴偏转", "True");
        RegSorting(schema);
    }

    private void RegScreens()
    {
        // For the flash alone; the inverted colours share its record class and the settings below,
        // but get no layer here.
        RegSorting(new ModSchema(this, "闪屏"));
        var flash = new ModSchema(this, "闪屏,反色");
        // Full white and opaque by default, unlike the colours of RegStyle, which start at 0.
        foreach (var channel in new[] { "r", "g", "b", "a" })
            flash.Whole(channel, channel.ToUpperInvariant(), "255");
        RegFade(flash, "1");
        var whirl = new ModSchema(this, "吸入");
        RegSorting(whirl);
        whirl.Number("strength", "强度[0-120]", "0");
        whirl.Number("velocity", "速度倍率[0-1]", "0");
        RegFade(whirl, "1");
        whirl.Number("twirlScaleX", "漩涡缩放X轴", "1");
        whirl.Number("twirlScaleY", "漩涡缩放Y轴", "1");
        var pictures = new ModSchema(this, "帧序列");
        // Rows again: the resUrl registered next belongs to one picture of the list, and End
        // closes the row.
        pictures.List<EffectFrameSequenceFVO>("pathList", "素材列表", "resUrl");
        pictures.Path("resUrl", "素材地址");
        pictures.End();
        RegFocus(new ModSchema(this, "相机聚焦"));
    }

    /// <summary>
    /// The default is text, as for every setting, and serves all three spans: 1 frame for the flash
    /// and the whirl, 0 for the film.
    /// </summary>
    private static void RegFade(ModSchema schema, string otherwise)
    {
        schema.Whole("fadeInFrame", "淡入帧数", otherwise);
        schema.Whole("duration", "持续帧数", otherwise);
        schema.Whole("fadeOutFrame", "淡出帧数", otherwise);
    }

    private static void RegFocus(ModSchema schema)
    {
        // The way there, the stay and the way back are counted separately, so changing one span
        // leaves the other two as they are.
        schema.Whole("moveFrame", "镜头移动帧数", "0");
        schema.Whole("duration", "持续帧数", "0");
        schema.Whole("backFrame", "镜头返回帧数", "0");
        schema.Whole("focusPercent", "比例[0-100]", "0");
        schema.Flag("useDamp", "使用阻尼", "False");
        schema.Number("smoothTime", "阻尼值", "0");
        schema.Number("maxSpeed", "速度上限", "0");
    }

    private void RegTemplates()
    {
        var film = new ModSchema(this, "视频");
        film.Word("resUrl", "素材路径");
        film.Word("videoUrl", "视频路径");
        RegFade(film, "0");
        RegSorting(film, "排列渲染层级|UI不要勾");
        film.Number("videoOffsetX", "视频偏移X轴", "0");
        film.Number("videoOffsetY", "视频偏移Y轴", "0");
        // Both kinds can share these because CutInEffectCA derives from TemplateEffectCA. The
        // schema below with the singular name is for the plain template only, so take care which
        // of the two a new setting is added to.
        var templates = new ModSchema(this, "预制件,CutIn");
        templates.Word("resUrl", "预制件路径");
        templates.Word("aniName", "动画名称");
        templates.Whole("duration", "持续帧数", "0");
        var template = new ModSchema(this, "预制件");
        template.Flag("selfAdaptive", "自适应", "False");
        RegSorting(template, "排列渲染层级|UI不要勾");
        // Back to the shared schema, so the cut-in has this one too.
        templates.Flag("isPauseAnimator", "暂停动画", "True");
        var cutIn = new ModSchema(this, "CutIn");
        // Node names are paths inside the template that resUrl names, so renaming a node there
        // means changing the record as well.
        cutIn.Word("headNodeName", "头像节点名称|在预制件中的相对路径");
        cutIn.Word("skillNameNodeName", "技能文本节点名称|在预制件中的相对路径");
        cutIn.Word("bgSkelNodeName", "背景Skel节点名称|在预制件中的相对路径");
        // One background action for each card colour; a further colour needs a field in
        // CutInEffectCA and a line here.
        cutIn.Word("redAction", "红色背景");
        cutIn.Word("greenAction", "绿色背景");
        cutIn.Word("blueAction", "蓝色背景");
        cutIn.Word("yellowAction", "黄色背景");
        cutIn.Word("purpleAction", "紫色背景");
        cutIn.Word("blackAction", "黑色背景");
    }

    private void RegLast()
    {
        new ModSchema(this, "暂停游戏").Whole("frame", "持续帧数", "0");
        var fade = new ModSchema(this, "Skel隐形");
        fade.Number("strength", "强度", "1");
        fade.Number("velocity", "速度", "1");
        new ModSchema(this, "Skel冰冻").Number("alpha", "透明度", "1");
        new ModSchema(this, "音效").Reference("soundId", "音效", nameof(SoundFactory));
        // Three kinds with classes of their own but one record class, so a field added to
        // ShockWaveEffectCA is registered once for all of them.
        var wave = new ModSchema(this, "冲击波,冲击波2,冲击波倒放");
        wave.Number("startTime", "起始时间(0-1)", "0");
        wave.Whole("duration", "持续帧数", "0");
        wave.Number("shape", "椭圆形变", "1");
        wave.Number("radius", "范围", "1");
        wave.Number("atten", "衰减值", "0");
        var blur = new ModSchema(this, "径向模糊");
        blur.Whole("duration", "持续帧数", "0");
        blur.Whole("fadeOutFrame", "淡出帧数", "0");
        blur.Number("strength", "模糊强度", "0");
        var written = new ModSchema(this, "逐帧震动");
        // Each row is one frame's push, with its three parts named in the order x, y, z.
        written.List<ShakeEffectPreFrameFVO>("shakeList", "震动列表", "shakeX#shakeY#shakeZ");
        written.Number("shakeX", "X偏移值", "0");
        written.Number("shakeY", "Y偏移值", "0");
        written.Number("shakeZ", "Z偏移值", "0");
        // Closes the row; a setting for the shake as a whole has to come after this.
        written.End();
    }
}
