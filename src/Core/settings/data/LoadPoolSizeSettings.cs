using QV.Core.Common.Data;
using QV.Core.Common.Protocol.Data;
using QV.Core.GUIEx.Attribute;
using QV.Core.GUIEx.Protocol.Attribute;
using QV.Core.Settings.Protocol;

namespace QV.Core.Settings.Data;

/// <summary>The load pool's capacity for each kind of record.</summary>
public sealed class LoadPoolSizeSettings : JsonData<LoadPoolSizeSettings>, ILoadPoolSizeSettings
{
    private const int Fewest = 50, Most = 900;

    [IntSlideMinMax("资源包", Fewest, Most, null, GUIOperateOptions.MinMaxField)]
    public int abNum = Fewest;

    [IntSlideMinMax("文本", Fewest, Most, null, GUIOperateOptions.MinMaxField)]
    public int textNum = Fewest;

    [IntSlideMinMax("数据资产", Fewest, Most, null, GUIOperateOptions.MinMaxField)]
    public int sObjectNum = Fewest;

    [IntSlideMinMax("模板", Fewest, Most, null, GUIOperateOptions.MinMaxField)]
    public int templateNum = Fewest;

    [IntSlideMinMax("精灵", Fewest, Most, null, GUIOperateOptions.MinMaxField)]
    public int spriteNum = Fewest;

    [IntSlideMinMax("图集", Fewest, Most, null, GUIOperateOptions.MinMaxField)]
    public int atlasNum = Fewest;

    [IntSlideMinMax("贴图", Fewest, Most, null, GUIOperateOptions.MinMaxField)]
    public int texNum = Fewest;

    [IntSlideMinMax("材质", Fewest, Most, null, GUIOperateOptions.MinMaxField)]
    public int matNum = Fewest;

    [IntSlideMinMax("着色器", Fewest, Most, null, GUIOperateOptions.MinMaxField)]
    public int shaderNum = Fewest;

    [IntSlideMinMax("网格", Fewest, Most, null, GUIOperateOptions.MinMaxField)]
    public int meshNum = Fewest;

    public int AbNum => abNum;
    public int TextNum => textNum;
    public int SObjectNum => sObjectNum;
    public int TemplateNum => templateNum;
    public int SpriteNum => spriteNum;
    public int AtlasNum => atlasNum;
    public int TexNum => texNum;
    public int MatNum => matNum;
    public int ShaderNum => shaderNum;
    public int MeshNum => meshNum;

    public override void Clear()
    {
        base.Clear();
        abNum = textNum = sObjectNum = templateNum = spriteNum = atlasNum = texNum = matNum = shaderNum = meshNum = Fewest;
    }

    protected override void CopyValues(IJsonData data, bool import)
    {
        if (data is not ILoadPoolSizeSettings other)
            return;
        abNum = UpdateValue(abNum, other.AbNum, import);
        textNum = UpdateValue(textNum, other.TextNum, import);
        sObjectNum = UpdateValue(sObjectNum, other.SObjectNum, import);
        templateNum = UpdateValue(templateNum, other.TemplateNum, import);
        spriteNum = UpdateValue(spriteNum, other.SpriteNum, import);
        atlasNum = UpdateValue(atlasNum, other.AtlasNum, import);
        texNum = UpdateValue(texNum, other.TexNum, import);
        matNum = UpdateValue(matNum, other.MatNum, import);
        shaderNum = UpdateValue(shaderNum, other.ShaderNum, import);
        meshNum = UpdateValue(meshNum, other.MeshNum, import);
    }
}
