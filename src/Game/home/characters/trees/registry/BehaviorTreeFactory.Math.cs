namespace Simple.BehaviorTree;

public static partial class BehaviorTreeFactory
{
    private static void AddMathType()
    {
        Add<CompareFloatCA, CompareFloat>("比较(浮点数)", "conditional", "Conditional/Math/浮点数/比较",
            "比较两个数,如果结果为真返回成功，如果不想结果输出可以设置结果为常量，不影响返回");
        Add<CompareIntCA, CompareInt>("比较(整数)", "conditional", "Conditional/Math/整数/比较",
            "比较两个数,如果结果为真返回成功，如果不想结果输出可以设置结果为常量，不影响返回");
        Add<CompareBoolCA, CompareBool>("比较(布尔)", "conditional", "Conditional/Math/布尔/比较",
            "比较两个数,如果结果为真返回成功，如果不想结果输出可以设置结果为常量，不影响返回");
        Add<CompareStringCA, CompareString>("比较(字符串)", "conditional", "Conditional/Math/字符串/比较",
            "比较两个数,如果结果为真返回成功，如果不想结果输出可以设置结果为常量，不影响返回");
        Add<CompareRangeFloatCA, CompareRangeFloat>("比较范围(浮点数)", "conditional", "Conditional/Math/浮点数/比较范围",
            "比较一个数在不在范围内，如果结果为真返回成功，如果不想结果输出可以设置结果为常量，不影响返回");
        Add<CompareRangeIntCA, CompareRangeInt>("比较范围(整数)", "conditional", "Conditional/Math/整数/比较范围",
            "比较一个数在不在范围内，如果结果为真返回成功，如果不想结果输出可以设置结果为常量，不影响返回");
        Add<SetFloatCA, SetFloat>("赋值(浮点数)", "action", "Action/Math/浮点数/赋值",
            "把值赋值给变量");
        Add<AddFloatCA, AddFloat>("加(浮点数)", "action", "Action/Math/浮点数/加",
            "a+b = 结果");
        Add<SubFloatCA, SubFloat>("减(浮点数)", "action", "Action/Math/浮点数/减",
            "a-b = 结果");
        Add<MulFloatCA, MulFloat>("乘(浮点数)", "action", "Action/Math/浮点数/乘",
            "a*b = 结果");
        Add<DivFloatCA, DivFloat>("除(浮点数)", "action", "Action/Math/浮点数/除",
            "a/b = 结果");
        Add<RandomFloatCA, RandomFloat>("随机(浮点数)", "action", "Action/Math/浮点数/随机",
            "随机出一个数，在[最小值,最大值]之间");
        Add<SetIntCA, SetInt>("赋值(整数)", "action", "Action/Math/整数/赋值",
            "把值赋值给变量");
        Add<AddIntCA, AddInt>("加(整数)", "action", "Action/Math/整数/加",
            "a+b = 结果");
        Add<SubIntCA, SubInt>("减(整数)", "action", "Action/Math/整数/减",
            "a-b = 结果");
        Add<MulIntCA, MulInt>("乘(整数)", "action", "Action/Math/整数/乘",
            "a*b = 结果");
        Add<DivIntCA, DivInt>("除(整数)", "action", "Action/Math/整数/除",
            "a/b = 结果");
        Add<RandomIntCA, RandomInt>("随机(整数)", "action", "Action/Math/整数/随机",
            "随机出一个数，在[最小值,最大值]之间");
        Add<SetBoolCA, SetBool>("赋值(布尔)", "action", "Action/Math/布尔/赋值",
            "把值赋值给变量");
        Add<RandomBoolCA, RandomBool>("随机(布尔)", "action", "Action/Math/布尔/随机",
            "随机出一个布尔值");
        Add<NegationBoolCA, NegationBool>("取反(布尔)", "action", "Action/Math/布尔/取反",
            "取反");
        Add<SetStringCA, SetString>("赋值(字符串)", "action", "Action/Math/字符串/赋值",
            "把值赋值给变量");
        Add<AddStringCA, AddString>("加(字符串)", "action", "Action/Math/字符串/加",
            "a+b = 结果");
    }
}
