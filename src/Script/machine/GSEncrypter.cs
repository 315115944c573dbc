using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>Obfuscates a script: replaces its names by those of a dictionary.</summary>
public class GSEncrypter : AirObject
{
    // The opcode of host commands in the oldest scripts.
    private const int OldCommand = 0;

    private static GSEncrypter? _instance;

    private AS3DynamicObject? _replacements;
    private AS3Dictionary _excludedPackages = new() { ["com"] = true, ["flash"] = true, ["ex"] = true, ["display"] = true };
    private AS3Dictionary _excludedClasses = new();
    private AS3Dictionary _excludedStrings = new() { ["String"] = true };

    public static GSEncrypter getInstance() => _instance ??= new();

    public virtual void setDic(AS3DynamicObject replacements) => _replacements = replacements;

    /// <summary>Sets the exceptions: packages, whole classes, and names that may be missing in the dictionary.</summary>
    public virtual void setStrategy(AS3Dictionary packages, AS3Dictionary classes, AS3Dictionary strings) =>
        (_excludedPackages, _excludedClasses, _excludedStrings) = (packages, classes, strings);

    /// <summary>Renames in place; does nothing if the script has been renamed before.</summary>
    public virtual Seq<object?> encryptScript(Seq<object?> script, AS3DynamicObject? newReplacements = null, bool encryptLabels = false)
    {
        var meta = AssembledScript.Meta(script);
        if (WideCast.ToBoolean(meta["encrypted"]))
        {
            FlashCore.trace(meta.getString("name") + "已被加密过");
            return script;
        }
        meta["encrypted"] = true;
        FlashCore.trace($"正在对{meta.getString("name")}进行变量加密");
        if (newReplacements is not null)
        {
            FlashCore.trace("有新的newEncDic赋值给encDic");
            _replacements = newReplacements;
        }
        var header = (Seq<object?>)script[AssembledScript.Header]!;
        if (encryptLabels)
        {
            var labels = FlashCore.createObject();
            foreach (var label in AssembledScript.Labels(script).Keys)
                labels[Strict((string)label)] = AssembledScript.Labels(script)[label];
            header[AssembledScript.LabelTable] = labels;
        }
        var notes = header[AssembledScript.Comments] as AS3DynamicObject;
        // Instructions may share operand lists, and none may be renamed twice.
        var done = new HashSet<object>(ReferenceEqualityComparer.Instance);
        var operands = (Seq<object?>)script[AssembledScript.Operands]!;
        var counts = (Seq<int>)script[AssembledScript.Counts]!;
        for (var i = 1; i < AssembledScript.CodesOf(script).Length; i++)
        {
            var isFirst = counts[i] < 2 || done.Add(operands[i]!);
            if (isFirst && (notes?.getObject(i) is not Array words || words.indexOf("[noEncrypt]") < 0))
                Rename(script, i, done);
        }
        return script;
    }

    /// <summary>Renames the parts of a full class name that are in the dictionary.</summary>
    public virtual string encryptClass(string name)
    {
        var names = name.Split('.');
        if (WideCast.ToBoolean(_excludedClasses[name]) || WideCast.ToBoolean(_excludedPackages[names[0]]))
            return name;
        return string.Join('.', names.Select(name => encryptString(name, true)));
    }

    internal string encryptString(string name, bool allowNull)
    {
        if (!double.IsNaN(WideCast.ToDouble(name)) || name.StartsWith('$') || name is "hasOwnProperty" or "prototype" or "toString")
            return name;
        if (_replacements is not null && WideCast.ToBoolean(_replacements[name]))
            return _replacements.getString(name)!;
        if (allowNull || WideCast.ToBoolean(_excludedStrings[name]))
            return name;
        throw new Error($"无法加密字符串{name}，字典中尚不存在此字符串对应值，推荐先运行加密程序再试");
    }

    private string Strict(string name) => encryptString(name, false);

    private string Dotted(string names) => string.Join('.', names.Split('.').Select(Strict));

    private string NameOrPath(string text) => text.Contains('.') ? encryptClass(text) : Strict(text);

    private string DollarPath(string text) => text.StartsWith('$') && text.Contains('.') ? encryptClass(text) : Strict(text);

    private void Rename(Seq<object?> script, int i, HashSet<object> done)
    {
        var codes = AssembledScript.CodesOf(script);
        var operands = (Seq<object?>)script[AssembledScript.Operands]!;
        var counts = (Seq<int>)script[AssembledScript.Counts]!;
        var (code, count) = (codes[i], counts[i]);
        if (count == 0)
            return;
        var alone = count == 1 && code != intN;
        var args = alone ? [operands[i]] : (Seq<object?>)operands[i]!;
        if (code == getp1 && args[0] is string plain && !plain.StartsWith('$'))
        {
            // At run time, this instruction reads whichever of the two names the object has.
            (codes[i], operands[i], counts[i]) = (getpBetween2, new Seq<object?> { Strict(plain), plain }, 2);
            return;
        }
        if (code == OldCommand && IsCommand(args, "enc"))
        {
            // The command only joins names; renamed, they are a constant.
            var names = string.Join('.', ((Array)args[1]!).ToNativeArray().Select(name => Strict(TextForm.Of(name))));
            (codes[i], operands[i], counts[i]) = (get1, names, 1);
            ((Seq<object?>)script[AssembledScript.Fills]!)[i] = null;
            return;
        }
        Rename(code, args, count, done);
        if (alone)
            operands[i] = args[0];
    }

    private void Rename(int code, Seq<object?> args, int count, HashSet<object> done)
    {
        void Each(int start, int end, Func<string, string> rename, int step = 1)
        {
            for (var k = start; k < end; k += step)
                if (args[k] is string text)
                    args[k] = rename(text);
        }
        switch (code)
        {
            case OldCommand when IsCommand(args, "getcfrom"):
                Each(2, 3, encryptClass);
                break;
            case setp2 or (>= cgf1 and <= setGameValue2) or (>= callField1 and <= callFieldN):
                Each(0, 1, Dotted);
                break;
            case setpN:
                Each(0, 1, NameOrPath);
                Each(2, count, Strict, 2);
                break;
            case recSet1:
                Path(args, 2, WideCast.ToInt(args[0]) + 1);
                break;
            case recSet2 or recShortSet2:
                Path((Seq<object?>)args[0]!, 2, ((Seq<object?>)args[0]!).Length);
                break;
            case processRecParam2 or processRecParam3:
                if (args[count - 1] is Seq<object?> path && done.Add(path))
                    Path(path, 2, WideCast.ToInt(path[0]));
                break;
            case getAndSet3 or getAndSetN:
                Each(2, 3, NameOrPath);
                Each(3, count, Strict);
                break;
            case setN or set3 or (>= selfAddN and <= selfModN):
                Each(1, count - 1, DollarPath);
                break;
            case get2 or getcAndSet2 or getcAndSet3 or getcAndSetN or is2 or as2:
                Each(1, 2, NameOrPath);
                Each(2, count, Strict);
                break;
            case get3 or getN or (>= getp2 and <= getcN) or as1 or is1 or (>= getField1 and <= getFieldN):
                Each(0, 1, NameOrPath);
                Each(1, count, Strict);
                break;
            case calculateParam3 or calculateParam4:
                foreach (var step in (Seq<Seq<object?>>)args[count - 1]!)
                    if (step[0] is Enum_GSFormularCommand.pushRec1)
                        Path(step, 3, step.Length);
                break;
            case intN when args[0] is "callNativeMethod" or "callProtoMethod":
                Each(1, 3, Strict);
                break;
            case getc1 or callGlobalFunction1 or callGlobalFunctionN or (>= new1 and <= new9):
                Each(0, 1, encryptClass);
                break;
            case callStaticFunctionN:
                Each(0, 1, encryptClass);
                Each(1, 2, Strict);
                break;
            case >= setField0 and <= setFieldN:
                Each(0, 1, NameOrPath);
                Each(1, count - 1, Strict);
                break;
            case >= callWith2 and <= callWithN:
                Each(1, 2, Dotted);
                break;
            case >= callWithField2 and <= callWithFieldN:
                Each(0, 2, Strict);
                break;
        }
    }

    private static bool IsCommand(Seq<object?> args, string name) => string.Equals(args[0] as string, name, StringComparison.OrdinalIgnoreCase);

    private void Path(Seq<object?> path, int start, int end)
    {
        for (var k = start; k < end; k++)
            path[k] = Strict(TextForm.Of(path[k]));
    }
}
