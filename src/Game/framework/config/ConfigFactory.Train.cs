public partial class ConfigFactory
{
    private void RegTrain()
    {
        var schema = new ModSchema(this, "列车配置");
        schema.Whole("disArrive", "列车到站缓冲距离", "400");
        schema.Whole("speedReduce", "列车停车减速度", "20");
        schema.Whole("speedAdd", "列车开车加速度", "20");
        schema.Whole("disReverse", "倒车距离限制", "50");
        schema.Whole("speedReverse", "倒车速度", "50");
        schema.Number("trainScale", "列车Scale", "0.3");
        schema.Number("trainGap", "列车间隙", "0.3");
        schema.Number("trainTolerance", "列车到达误差", "1");
        schema.Number("trainShakeTime", "列车摇晃时间间隔", "2");
        schema.Number("trainShakeTimeMin", "列车摇晃持续时间最小值", "0.5");
        schema.Number("trainShakeTimeMax", "列车摇晃持续时间最大值", "0.9");
        schema.Number("trainShakeStrength", "列车摇晃强度", "0.3");
        schema.Number("offset", "列车和怪物x偏移值", "4.72");
        schema.Number("offsetY", "列车和怪物y偏移值", "2.03");
        schema.Number("strikeTipCd", "撞角提示间隔", "2");
        schema.Number("rushDelay", "加速开始延迟时间", "1");
        schema.Flag("isOpenRush", "是否开启加速效果", "True");
        schema.Flag("isOpenChromatism", "是否开启色差", "True");
        schema.Number("chromatismInit", "初始色差强度", "0.08");
        schema.Number("chromatismIntensity", "加速色差强度", "1");
        schema.Number("chromatismTime", "色差强度变化时间", "1");
        schema.Flag("isOpenLens", "是否开启畸变", "True");
        schema.Number("lensIntensity1", "加速镜头畸变强度1", "40");
        schema.Number("chromatismTime1", "畸变强度变化时间1", "0.2");
        schema.Number("lensIntensity2", "加速镜头畸变强度2", "-70");
        schema.Number("chromatismTime2", "畸变强度变化时间2", "0.8");
        schema.Flag("isOpenViewField", "是否开启视距", "True");
        schema.Number("viewField1", "加速视距变化1", "50");
        schema.Number("viewFieldTime1", "视距变化时间1", "0.2");
        schema.Number("viewField2", "加速视距变化2", "60");
        schema.Number("viewFieldTime2", "视距变化时间2", "0.8");
    }

    private void RegTrainCameras()
    {
        var schema = new ModSchema(this, "列车相机");
        schema.List<TrainCameraListFVO>("trainCameraList", "相机切换列表", columns: "name");
        schema.Word("name", "相机名称");
        schema.Flag("isCanMove", "是否可转动视角", "True");
        schema.Flag("isRushView", "是否加速视距", "True");
        schema.Number("posY", "初始上下位置", "0");
        schema.Number("posX", "初始左右位置", "0");
        schema.Number("posZ", "初始前后位置", "0");
        schema.Number("rotX", "初始上下角度", "0");
        schema.Number("rotY", "初始左右角度", "0");
        schema.Number("mainPosY", "main初始Y位置", "0");
        schema.Number("mainPosZ", "main初始Z位置", "0");
        schema.Number("fieldView", "初始视距", "56");
        schema.Word("nodePath", "相机显示挂件");
        schema.End();
    }
}
