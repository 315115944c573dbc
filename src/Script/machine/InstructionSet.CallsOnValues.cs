using static as3.loomMVC.gs.Enum_GSCmd;

namespace as3.loomMVC.gs;

/// <summary>
/// Calls of closures, and of methods of objects and classes. The forms of `cgf` and `callWith` with a digit convert the
/// arguments to the parameters' types; those with N leave that to the closure.
/// </summary>
internal static partial class InstructionSet
{
    private static void CallsOnValues()
    {
        None(apply0, vm => vm.reg = Function(vm.reg).apply());
        One<object?>(apply1, (vm, value) => vm.reg = Function(vm.reg).call(null, [value]));
        for (var code = apply2; code <= apply7; code++)
            Many(code, (vm, args) => vm.reg = Function(vm.reg).call(null, List(args, 0, vm.numArgs)));
        Many(applyN, (vm, args) => vm.reg = Apply(vm.reg, null, (Array)List(args, 0, vm.numArgs)));
        One<object?>(applyWithArrayParams1, (vm, list) => vm.reg = Apply(vm.reg, null, list));
        Many(applyWithArrayParams2, (vm, args) => vm.reg = Apply(vm.reg, args[0], args[1]));

        One<string>(cgf1, (vm, name) => vm.reg = FRef.CallPropertyTypeConvert(vm.reg, name, []));
        for (var code = cgf2; code <= cgf8; code++)
            Many(code, (vm, args) => vm.reg = FRef.CallPropertyTypeConvert(vm.reg, args[0]!, List(args, 1, vm.numArgs)));
        Many(cgfN, (vm, args) => vm.reg = CallMember(vm.reg, args[0], args, 1, vm.numArgs));
        One<object>(cgfv1, (vm, target) => vm.reg = target is string
            ? FRef.CallPropertyTypeConvert(vm.reg, target, [])
            : Function(target).apply());
        for (var code = cgfv2; code <= cgfv8; code++)
            Many(code, (vm, args) => vm.reg = args[0] is string name
                ? FRef.CallPropertyTypeConvert(vm.reg, name, List(args, 1, vm.numArgs))
                : Function(args[0]).call(null, List(args, 1, vm.numArgs)));
        Many(cgfvN, (vm, args) => vm.reg = args[0] is string name
            ? CallMember(vm.reg, name, args, 1, vm.numArgs)
            : Function(args[0]).apply(null, (Array)List(args, 1, vm.numArgs)));
        Many(cgfWithArrayParams2, (vm, args) => vm.reg = Apply(FRef.getProperty(vm.reg, args[0]), null, args[1]));
        Many(cgfWithArrayParams3, (vm, args) => vm.reg = Apply(FRef.getProperty(vm.reg, args[0]), args[1], args[2]));
        One<object?>(indexOf1, (vm, value) => vm.reg = FRef.callProperty(vm.reg, "indexOf", [value]));
        Many(indexOf2, (vm, args) => vm.reg = FRef.callProperty(args[0], "indexOf", [args[1]]));

        One<string>(callField1, (vm, name) => vm.reg = FRef.callProperty(vm.thisObj, name, []));
        for (var code = callField2; code <= callField8; code++)
            Many(code, (vm, args) => vm.reg = FRef.callProperty(vm.thisObj, args[0]!, List(args, 1, vm.numArgs)));
        Many(callFieldN, (vm, args) => vm.reg = CallMember(vm.thisObj, args[0], args, 1, vm.numArgs));

        for (var code = callWith2; code <= callWith9; code++)
            Many(code, (vm, args) => vm.reg = FRef.CallPropertyTypeConvert(args[0], args[1]!, List(args, 2, vm.numArgs)));
        Many(callWithN, (vm, args) => vm.reg = CallMember(args[0], args[1], args, 2, vm.numArgs));
        for (var code = callWithField2; code <= callWithField9; code++)
            Many(code, (vm, args) =>
                vm.reg = FRef.CallPropertyTypeConvert(FRef.getProperty(vm.thisObj, args[0]), args[1]!, List(args, 2, vm.numArgs)));
        // Scripts may rely on the effects of a getter, which runs twice here.
        Many(callWithFieldN, (vm, args) => vm.reg = Function(FRef.getProperty(FRef.getProperty(vm.thisObj, args[0]), args[1]))
            .apply(FRef.getProperty(vm.thisObj, args[0]), (Array)List(args, 2, vm.numArgs)));

        Many(callStaticFunctionN, (vm, args) =>
        {
            if (vm.numArgs <= 11)
                vm.reg = FRef.callProperty(Resolve((string)args[0]!, FlashCore.getDefinitionByName) as Type, args[1]!, List(args, 2, vm.numArgs));
        });
        One<string>(callGlobalFunction1, (vm, name) => vm.reg = Global(name).apply());
        Many(callGlobalFunctionN, (vm, args) =>
        {
            if (vm.numArgs <= 10)
                vm.reg = Global((string)args[0]!).call(null, List(args, 1, vm.numArgs));
        });
    }

    private static MethodClosure Function(object? value) => (MethodClosure)(value ?? throw new NullReferenceException());

    private static MethodClosure Global(string name) => Function(Resolve(name, FlashCore.getDefinitionByName));

    // Accepts any object with an `apply` method.
    private static object? Apply(object? function, object? self, object? arguments) => function is MethodClosure closure
        ? arguments is Array array ? closure.apply(self, array) : closure.apply(self, (object?[])arguments!)
        : FRef.callProperty(function, "apply", [self, arguments]);

    private static object? CallMember(object? target, object? name, Seq<object?> args, int start, int end) =>
        Function(FRef.getProperty(target, name)).apply(target, (Array)List(args, start, end));
}
