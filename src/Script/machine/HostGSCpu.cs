using System.Reflection;

namespace as3.loomMVC.gs;

/// <summary>Lets scripts parse numbers and call methods of the program's own types.</summary>
public class HostGSCpu : GSCpu
{
    public override object? exec(Seq<object?> args, int numArgs) => (string?)args[0] switch
    {
        "parseLong" => Convert.ToInt64(args[1], CultureInfo.InvariantCulture),
        "parseFloat" => Convert.ToSingle(args[1], CultureInfo.InvariantCulture),
        "getMethodInfo" => TypeOf(args[1])!.GetMethod((string)args[2]!, Members.All, [.. args.Take(numArgs).Skip(3).Select(type => TypeOf(type)!)]),
        "convertArguments" => ConvertArguments((MethodInfo)args[1]!, [.. args.Take(numArgs).Skip(2)]),
        "applyMethodInfo" => ((MethodInfo)args[1]!).Invoke(args[2], (object?[]?)args[3]),
        _ => base.exec(args, numArgs),
    };

    private static Type? TypeOf(object? type) => type as Type ?? FlashCore.getDefinitionByName((string)type!);

    private static object?[] ConvertArguments(MethodInfo method, object?[] values)
    {
        FRef.ConvertArguments(method, values);
        return values;
    }
}
