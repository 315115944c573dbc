namespace tarn.home;

/// <summary>A character's trait.</summary>
public class AttributeTag(AttributeTagCA ca) : Product(ca)
{
    public new AttributeTagCA ca => (AttributeTagCA)base.ca;
}

/// <summary>A trait.</summary>
public class AttributeTagCA : CABase
{
    public string name = "";
}

public enum Enum_Sex
{
    Female = 0,
    Male = 1,
    Nonsexual = 2,
}

public enum Enum_SexOrientation
{
    NoPreference = 0,
    Female = 1,
    Male = 2,
    FemaleDis = 3,
    MaleDis = 4,
}

/// <summary>A piece of clothing: a skin of a figure.</summary>
public class CharacterSkinInfo(string resPath, string skinPath)
{
    public string resPath = resPath;
    public string skinPath = skinPath;
}
