using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>Creates objects, arrays and regular expressions.</summary>
internal static partial class InstructionSet
{
    private static void Construction()
    {
        One<object?>(construct0, (vm, _) => vm.reg = Activator.CreateInstance((Type)vm.reg!));
        One<object?>(construct1, (vm, value) => vm.reg = Activator.CreateInstance((Type)vm.reg!, [value]));
        for (var code = construct2; code <= construct8; code++)
            Many(code, (vm, args) => vm.reg = Activator.CreateInstance((Type)vm.reg!, List(args, 0, vm.numArgs)));
        One<object?>(new1, (vm, type) => vm.reg = Activator.CreateInstance(Class(type)));
        for (var code = new2; code <= new9; code++)
            Many(code, (vm, args) => vm.reg = Activator.CreateInstance(Class(args[0]), List(args, 1, vm.numArgs)));

        None(createObject0, vm => vm.reg = FlashCore.createObject());
        One<int>(createObjectAndSet1, (vm, slot) => Store(vm, slot, FlashCore.createObject()));
        Many(createObjectN, (vm, args) => SetPairs(vm.reg = FlashCore.createObject(), args, 0, vm.numArgs));
        Many(createObjectAndSetN, (vm, args) =>
        {
            Store(vm, Slot(args), FlashCore.createObject());
            SetPairs(vm.reg!, args, 1, vm.numArgs);
        });

        None(createArray0, vm => vm.reg = new Array());
        One<object?>(createArray1, (vm, value) => vm.reg = new Array(value));
        One<int>(createArrayAndSet1, (vm, slot) => Store(vm, slot, new Array()));
        Many(createArrayN, (vm, args) => vm.reg = (Array)List(args, 0, vm.numArgs));
        Many(createArrayAndSetN, (vm, args) => Store(vm, Slot(args), (Array)List(args, 1, vm.numArgs)));

        foreach (var code in new[] { createVector2, createVectorN })
            Many(code, (vm, args) => Fill(vm.reg = Vector(args, 0), args, 2, vm.numArgs));
        foreach (var code in new[] { createVectorAndSet3, createVectorAndSetN })
            Many(code, (vm, args) =>
            {
                Store(vm, Slot(args), Vector(args, 1));
                Fill(vm.reg!, args, 3, vm.numArgs);
            });

        Many(createRegExp2, (vm, args) => vm.reg = new RegexHandler((string)args[0]!, (string)args[1]!));
        Many(createRegExpAndSet3, (vm, args) => Store(vm, Slot(args), new RegexHandler((string)args[1]!, (string)args[2]!)));
    }

    private static Type Class(object? type) => type as Type ?? (Type)Resolve((string)type!, FlashCore.getDefinitionByName)!;

    private static object Vector(Seq<object?> args, int type)
    {
        var length = Slot(args, type + 1);
        return (string?)args[type] switch
        {
            "int" => FlashCore.createSeqWithLength<int>(length),
            "String" => FlashCore.createSeqWithLength<string>(length),
            "Number" => FlashCore.createSeqWithLength<double>(length),
            "Boolean" => FlashCore.createSeqWithLength<bool>(length),
            "*" => FlashCore.createSeqWithLength<object>(length),
            _ => FlashCore.createSeqWithLength<AS3DynamicObject>(length),
        };
    }

    private static void Fill(object list, Seq<object?> args, int start, int end)
    {
        for (var i = start; i < end; i++)
            FRef.setProperty(list, i - start, args[i]);
    }
}
