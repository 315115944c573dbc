public partial class BulletFactory
{
    private void RegCommon()
    {
        var common = new ModSchema(this, _commonMod);
        common.Reference("bulletViewId", "视图", nameof(BulletViewFactory));
        common.Exact("speedX_SN", "x轴速度", "0");
        var all = new ModSchema(this, "");
        RegEffects(all, "disappearEffectList", "消失效果");
        RegEffects(all, "appearEffectList", "出现效果");
        all.Reference("effectID", "拖尾子弹特效", nameof(EffectFactory), "拖尾");
        all.Reference("hitSoundId", "击中音效", nameof(SoundFactory));
        all.Word("scaleTag", "自定义缩放来源");
    }

    private static void RegEffects(ModSchema schema, string key, string label)
    {
        schema.List<BuffEffectFVO>(key, label, summary: EffectNameOf);
        schema.Reference("effectId", "特效", nameof(EffectFactory));
        schema.End();
    }

    private void RegHoming()
    {
        var turning = new ModSchema(this, "追踪旋转");
        turning.Whole("minAngle", "最小角度", "0");
        turning.Whole("maxAngle", "最大角度", "0");
        turning.Exact("frameRotation_SN", "旋转角速度", "0");
        turning.Exact("incrementRotation_SN", "角速度增量", "0");
        turning.Exact("speedVector_SN", "移动速度", "0");
        new ModSchema(this, "拖尾特效专用").Exact("frame_SN", "飞行帧数", "1");
    }

    private static void RegWave(ModSchema schema)
    {
        schema.Whole("durationFrame", "持续帧数", "1");
        schema.Exact("xlSN", "碰撞区左边界", "0");
        schema.Exact("xrSN", "碰撞区右边界", "0");
        schema.Whole("intervalFrame", "间隔时间", "0");
        schema.Flag("bRepeated", "是否重复攻击", "False");
        schema.Whole("reentrantCount", "折返次数", "0");
        schema.Exact("rangeSpeedY_SN", "Y轴速度范围", "0");
        schema.Whole("rangeShakeFrame", "Y轴移动帧数范围", "0");
    }

    private void RegThrown()
    {
        var schema = new ModSchema(this, Grenade);
        schema.Exact("ySpeedStart_SN", "Y轴速度起始位置", "0");
        schema.Exact("ySpeedOffSet_SN", "Y轴速度偏移", "0");
        schema.Flag("isAddSpeedZ", "Z轴加速度", "False");
    }

    private static void RegLanding(ModSchema schema)
    {
        schema.Whole("durationMin", "最小持续时间帧数", "1");
        schema.Exact("damageRadius_SN", "伤害半径", "0.5");
        schema.Flag("isFixedPosition", "固定目标位置，基于当前战斗场景中心", "False");
        foreach (var axis in new[] { "x", "y", "z" })
        {
            schema.Exact(axis + "OffSetStart_SN", axis.ToUpperInvariant() + "轴偏移起始位置", "0");
            schema.Exact(axis + "OffSet_SN", axis.ToUpperInvariant() + "轴偏移", "0");
        }
        RegEffects(schema, "groundEffectList", "落地特效");
        schema.Flag("isGroundEffectUseHitTimes", "落地特效多次释放|数量和击中次数相同", "False");
        schema.Reference("groundSoundId", "落地音效", nameof(SoundFactory));
        schema.Flag("isGroundSoundUseHitTimes", "落地音效多次释放|数量和击中次数相同", "False");
        schema.Reference("envBuffId", " 落地产生环境|需要配产生环境Buff", nameof(BuffFactory));
        schema.Whole("hitTimes", "击打次数", "0");
        schema.Word("hitTimesCustomTag", "击打自定义参数");
        schema.Whole("intervalFrame", "间隔帧数", "0");
        schema.Flag("isDoBuffOnly", "不造成伤害，只对自身执行挂载buff", "False");
        schema.Flag("isHitTargetOnly", "只尝试击中目标", "False");
    }

    private void RegRay(ModSchema schema)
    {
        schema.Reference("hitEffect", "击中特效", nameof(EffectFactory), "Skel特效");
        schema.Whole("totalFrame", "子弹执行帧数", "1");
        schema.Flag("dontBindOwner", "子弹不受角色动作影响", "False");
        schema.List<BulletLaserFVO>("hitFrameList", "击打帧数列表", summary: row => row["hitFrame"] is { InnerText: not "" } ? "已配置" : "");
        schema.Whole("hitFrame", "击打帧数", "1");
        schema.End();
        var straight = new ModSchema(this, "直线飞行");
        straight.Exact("speedY_SN", "Y轴速度", "1");
        straight.Whole("durationFrame", "飞行帧数", "1");
    }

    private static void RegScreen(ModSchema schema)
    {
        schema.Whole("duration", "持续帧数", "1");
        schema.Whole("disappearFrame", "消失提前帧数", "0");
        schema.Whole("delayFrame", "拖尾延迟帧数", "0");
        schema.Flag("useRandomSN", "开启随机偏移|离终点较近的方向起始速度产生随机偏移", "False");
        schema.Flag("adjustScreenResolution", "分辨率自适应", "False");
        schema.Flag("useSpecifiedPos", "使用指定坐标", "False");
        schema.Exact("specifiedPosX_SN", "指定X轴", "0");
        schema.Exact("specifiedPosY_SN", "指定Y轴", "0");
        schema.Exact("xSpeedSetStart_SN", "X轴速度起始", "0");
        schema.Exact("xSpeedOffset_SN", "X轴速度偏移", "0");
        schema.Exact("ySpeedStart_SN", "Y轴速度起始", "0");
        schema.Exact("ySpeedOffSet_SN", "Y轴速度偏移", "0");
        schema.Number("startScale", "初始缩放比", "1");
        schema.Number("finalScale", "最终缩放比", "1");
        schema.Flag("useRangeRandomSN", "开启随机速度区间|在指定范围内随机生成两个方向的速度", "False");
    }

    private static void RegSuspended(ModSchema schema)
    {
        schema.Reference("suspendView", "悬浮视图", nameof(BulletViewFactory), "悬浮");
        schema.Reference("frameEvent", "激活帧事件", nameof(FrameEventFactory), "子弹事件");
        schema.Flag("isForever", "永久悬浮", "False");
        schema.Whole("durationFrame", "持续帧数", "0");
        schema.Flag("isActive", "到时间激活", "False");
        schema.Reference("showSoundId", "出现音效", nameof(SoundFactory));
        schema.Whole("controllerIndex", "子弹控制器索引|1=>控制器01", "1");
    }
}
