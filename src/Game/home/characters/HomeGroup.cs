namespace tarn.home;

/// <summary>Characters who do something together; their leader decides.</summary>
public class HomeGroup
{
    private HomeCharacter? _leader;

    public List<HomeCharacter> member = [];
    public GroupSta curSta;

    public HomeCharacter? leader => member.Count == 0 ? null : _leader ??= member[0];

    public void Join(HomeCharacter master)
    {
        if (!member.Contains(master))
            member.Add(master);
    }

    public void Leave(HomeCharacter master)
    {
        if (member.Remove(master) && _leader == master)
            _leader = null;
    }

    public void BreakUp()
    {
        foreach (var character in member)
            if (character.groupPart is { } part && part.group == this)
                part.group = null;
        member.Clear();
        _leader = null;
    }
}
