using System.Collections;

// Finds objects in the running game by name, and changes them.
public partial class ZNConsoleBase
{
    public const int SELECT_CAPABILITY = 100;

    /// <summary>Variables; their names begin with "$".</summary>
    public Dictionary<string, object?> localObjDic = [];

    public object? selected;
    public string selectedName = "";

    /// <summary>While set, browsing doesn't change the selection.</summary>
    public bool isLockSelect;

    /// <summary>The number of used entries in the stack.</summary>
    public int selectStackPtr;
    public string[] selectNameStack = [];
    public object?[] selectObjectStack = [];

    public void SetSelect(string name, object? value)
    {
        if (!isLockSelect)
            (selectedName, selected) = (name, value);
    }

    public void ResetTag() => isLockSelect = false;

    public object? PushSelectStack(object? value) => PushSelectStack(value is Type type ? $"[class {type.Name}]" : $"[object {value?.GetType().Name}]", value);

    public object? PushSelectStack(string name, object? value)
    {
        selectObjectStack[selectStackPtr] = value;
        selectNameStack[selectStackPtr++] = name;
        return SelectStackTop();
    }

    /// <summary>Selects the top of the stack; its name is the whole path.</summary>
    public object? SelectStackTop()
    {
        if (selectStackPtr == 0)
            SetSelect("", null);
        else
            SetSelect(string.Join('.', selectNameStack.Take(selectStackPtr)), selectObjectStack[selectStackPtr - 1]);
        return selected;
    }

    /// <summary>Clears the unused part of the stack.</summary>
    public void ClearDirtyStack() => selectObjectStack.AsSpan(selectStackPtr).Clear();

    public string GetSelectedValueString()
    {
        if (selectStackPtr == 0 || selectObjectStack[selectStackPtr - 1] is not { } top)
            return "null";
        var text = $"[object {top.GetType().Name}]\n{top}";
        return text.Length <= 20 ? text : text[..20].Replace("\r", "\\r").Replace("\n", "\\n").Replace("\t", "\\t") + "..";
    }

    private object? PopSelectStack()
    {
        selectStackPtr = Math.Max(0, selectStackPtr - 1);
        return SelectStackTop();
    }

    private object? Select(Queue<string> words)
    {
        var path = words.Dequeue();
        if (path.StartsWith('$'))
        {
            if (!localObjDic.TryGetValue(path, out var value))
                return Miss("error:未找到变量{0}", path);
            SetSelect(path, value);
            return value;
        }
        Walk(new(path.Split('.')));
        return reg;
    }

    private void Walk(Queue<string> names)
    {
        var place = selected;
        if (place is null)
            PushSelectStack(place = ConsoleMembers.FindFirst(names));
        while (place is not null && names.TryDequeue(out var name))
        {
            if (name.StartsWith('[') && name.EndsWith(']'))
            {
                var index = (int)ConsoleMembers.Read(name[1..^1])!;
                var elements = ((IEnumerable)place).Cast<object?>().Skip(index).Take(index < 0 ? 0 : 1).ToArray();
                if (elements is [var element])
                    PushSelectStack(name, place = element);
                continue;
            }
            var type = place as Type ?? place.GetType();
            if (!ConsoleMembers.TryGet(type, place is Type ? null : place, name, out var value))
            {
                Miss("error:未找到变量{0}", name);
                return;
            }
            PushSelectStack(name, place = value);
        }
        if (place is null)
            throw new InvalidOperationException($"{selectedName} is null.");
    }

    private object? Take(Queue<string> words)
    {
        var word = words.Dequeue();
        selectStackPtr = 0;
        return PushSelectStack(word.StartsWith('$') ? localObjDic.GetValueOrDefault(word) : ConsoleMembers.Read(word));
    }

    private void SetVariable(Queue<string> words)
    {
        var name = words.Dequeue();
        var isVariable = name.StartsWith('$');
        if (!words.TryDequeue(out var value))
        {
            if (isVariable)
                localObjDic[name] = selected;
            else
                selected = ConsoleMembers.Read(name);
        }
        else if (isVariable && TryRead(value, "error :未申明变量{0}", out var read))
            localObjDic[name] = read;
    }

    private object? CallMethod(Queue<string> words)
    {
        if (selected is null)
            return Miss("error : 当前变量不能为null");
        var name = words.Dequeue();
        var arguments = new List<object?>();
        foreach (var word in words)
        {
            if (!TryRead(word, "error:未找到变量{0}", out var argument))
                return reg;
            arguments.Add(argument);
        }
        if (ConsoleMembers.FindMethod(selected.GetType(), name, arguments) is not { } method)
            return Miss("error : 变量{0}中没有发现{1}方法", selectedName, name);
        var result = ConsoleMembers.Call(method, selected, arguments);
        selectStackPtr = 0;
        if (result is not null)
            return PushSelectStack(result);
        SelectStackTop();
        throw new InvalidOperationException($"{name} gave nothing.");
    }

    private void SetMember(Queue<string> words)
    {
        if (selected is null)
        {
            Miss("error : 当前变量不能为null");
            return;
        }
        var first = words.Dequeue();
        var isWhole = !words.TryDequeue(out var second);
        if (!TryRead(isWhole ? first : second!, "error:未找到变量{0}", out var value))
            return;
        if (isWhole)
            selected = value;
        else if (!ConsoleMembers.TrySet(selected, first, value))
            Miss("error : 变量{0}中没有发现{1}方法", selectedName, first);
    }

    private object? TakeElement(Queue<string> words)
    {
        if (selected is not IEnumerable elements)
            return Miss("error:select需要是一个可迭代值");
        if (!words.TryDequeue(out var word))
        {
            Log("error:需要输入参数，例如：ary 1 ，来访问select中第一个值", LogType.Log, true);
            return reg;
        }
        if (ConsoleMembers.Read(word) is not int index)
            return Miss("error:需要输入参数必须是Int");
        var all = elements.Cast<object?>().ToArray();
        if (index >= all.Length)
            return Miss("error:输入的参数超出迭代器大小");
        return index < 0 ? selected : PushSelectStack($"[{index}]", all[index]);
    }

    private bool TryRead(string word, string complaint, out object? value)
    {
        value = null;
        if (!word.StartsWith('$'))
            value = ConsoleMembers.Read(word);
        else if (!localObjDic.TryGetValue(word, out value))
        {
            Miss(complaint, word);
            return false;
        }
        return true;
    }

    private object? Miss(string complaint, params object?[] parts)
    {
        Log(string.Format(complaint, parts), LogType.Error, false);
        return reg;
    }
}
