using LoomC.DataStruct.Binary;

namespace Resource.AllBin;

/// <summary>One binary config file.</summary>
public class TarnBinarySectionContext(bool writeMode) : BinarySectionContext(writeMode)
{
    public static new TarnBinarySectionContext CreateContext(BinarySectionPropertyTable rootTable, bool writeMode)
    {
        var context = new TarnBinarySectionContext(writeMode);
        context.SetRoot(new TarnBinarySection(rootTable, context));
        context.RegTable(typeof(BinarySectionPropertyTable), new BinarySectionPropertyTable());
        foreach (var table in new[] { rootTable, new MetaSectionTable(), new MenuSectionTable(), new CAIndexTable(), new DataSectionTable(), new PropertyMapTable(), new CAPropertyTable(), new ArrayInfoTable() })
            context.RegTable(table.GetType(), table);
        return context;
    }
}
