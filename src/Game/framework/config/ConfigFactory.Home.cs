public partial class ConfigFactory
{
    private void RegHome()
    {
        var schema = new ModSchema(this, "家园配置", isExported: false);
        schema.Number("ViewAngle", "格子透视角度", "45.5");
        schema.Line("格子尺寸（像素）");
        schema.Number("CellX", "格子X", "52.25");
        schema.Number("CellZ", "格子Z", "20.45");
        schema.Number("CellY", "格子Y", "52.25");
        schema.Number("tileAngleX", "地砖模型默认x轴旋转", "90");
        schema.Line("车厢尺寸（格）");
        schema.Whole("CoachX", "车厢X", "60");
        schema.Whole("CoachZ", "车厢Z", "16");
        schema.Whole("CoachY", "车厢Y", "12");
        schema.ListOfMaps("passagewayList", "地面过道", summary: PassagewayDetail);
        schema.Whole("z", "Z轴行数", 0);
        schema.End();
    }
}
