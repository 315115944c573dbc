namespace tarn.home;

/// <summary>How a new character enters a room: its role, cell and behaviour.</summary>
public class CharacterInfo(bool isTrain, bool isReceptionist, bool isRandom, float offsetX, float offsetZ, string? aiTree)
{
    public bool isTrain = isTrain, isReceptionist = isReceptionist, isRandom = isRandom;

    /// <summary>The cell, unless it is chosen at random.</summary>
    public float offsetX = offsetX, offsetZ = offsetZ;
    public string? aiTree = aiTree;
}
