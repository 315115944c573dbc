namespace tarn.home;

/// <summary>A piece of clothing: a skin of a figure.</summary>
public class CharacterSkinInfo(string resPath, string skinPath)
{
    public string resPath = resPath;
    public string skinPath = skinPath;
}
