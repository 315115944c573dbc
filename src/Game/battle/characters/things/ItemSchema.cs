/// <summary>The properties that all things to carry share.</summary>
internal static class ItemSchema
{
    /// <summary>
    /// Kept apart from RegRest so that a caller can register the view between the two, or leave it
    /// out as EquipmentFactory does.
    /// </summary>
    public static void RegName(ModSchema schema) => schema.Translated("name", "名称");

    public static void RegView(ModSchema schema) => schema.Reference("viewId", "视图", nameof(ItemViewFactory));

    public static void RegRest(ModSchema schema)
    {
        schema.Choice<Enum_Item.ItemQuality>("quality", "品质");
        schema.TranslatedText("des", "描述");
    }
}
