namespace tarn.home;

/// <summary>With whom somebody goes about.</summary>
public class GroupPart : CharacterPart
{
    public HomeGroup? group;

    public override enPart type => enPart.group;

    public bool CheckExist() => group is not null;

    public bool CheckIsLeader() => group?.leader == master;

    public void MakeGroup() => JoinGroup(new HomeGroup());

    public void JoinGroup(HomeGroup grd)
    {
        LeaveGroup();
        group = grd;
        grd.Join(master);
    }

    public void LeaveGroup() => group?.Leave(master);

    public void BreakUpGroup() => group?.BreakUp();

    public override void OnDestroy()
    {
        // Nobody would lead the others any more.
        LeaveGroup();
        group = null;
    }
}
