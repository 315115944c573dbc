namespace tarn.home;

public enum Enum_Sex
{
    Female = 0,
    Male = 1,
    Nonsexual = 2,
}
