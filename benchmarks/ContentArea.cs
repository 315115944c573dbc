using Engine;

namespace Bench;

/// <summary>How fast templates are copied and bundles loaded and built.</summary>
public sealed class ContentArea : Area
{
    private const int Objects = 200;

    public override void Measure()
    {
        GameLoop.Reset();
        var row = """<Object name="Row" rect="left top 8 8 240 72" scale="1.1"><AudioSource volume="0.5" groupName="effects" /><Object rect="fill 4"><AudioSource pitch="0.9" /></Object></Object>""";
        var template = Template.Read($"<Object rect='fill'>{string.Concat(Enumerable.Repeat(row, Objects / 2))}</Object>", "rows.xml", (_, _) => null);
        template.Instantiate().DestroyNow();
        var milliseconds = Nanoseconds(20, count =>
        {
            for (var index = 0; index < count; index++)
                template.Instantiate();
            GameLoop.Reset();
        }) / 1e6;
        AtMost("content.instantiate_200_objects", milliseconds, "ms", 1);
    }
}
