namespace tarn.home;

public enum Enum_SexOrientation
{
    NoPreference = 0,
    Female = 1,
    Male = 2,
    FemaleDis = 3,
    MaleDis = 4,
}
