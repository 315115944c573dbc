/// <summary>Somebody who fights.</summary>
public partial class Unit
{
    private readonly List<Sound> _bindSound = [];

    /// <summary>Adds a sound that ends with the running action.</summary>
    public void AddBindSound(Sound sound) => _bindSound.Add(sound);

    public void RemoveBindSound(Sound sound) => _bindSound.Remove(sound);

    public void RemoveAllBindSound()
    {
        // A sound that stops removes itself.
        for (var index = _bindSound.Count - 1; index >= 0; index--)
            _bindSound[index].Stop();
    }
}
