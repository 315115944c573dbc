/// <summary>Enumerations of the sign-in calendar. The game doesn't use this.</summary>
public static class Enum_Sign
{
    public enum Years
    {
        一月份, 二月份, 三月份, 四月份, 五月份, 六月份, 七月份, 八月份, 九月份, 十月份, 十一月份, 十二月份,
    }

    public enum Week
    {
        星期一, 星期二, 星期三, 星期四, 星期五, 星期六, 星期七,
    }
}
