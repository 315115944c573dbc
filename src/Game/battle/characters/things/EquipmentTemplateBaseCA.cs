/// <summary>The record of what equipment is worth as experience.</summary>
public class EquipmentTemplateBaseCA : CABase
{
    public List<EquipmentTemplateListFVO> templateList = [];
}
