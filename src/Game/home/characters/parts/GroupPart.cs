namespace tarn.home;

/// <summary>The group that a character belongs to.</summary>
public class GroupPart : CharacterPart
{
    public HomeGroup? group;

    public override enPart type => enPart.group;

    public bool CheckExist() => group is not null;

    public bool CheckIsLeader() => group?.leader == master;

    public void MakeGroup() => JoinGroup(new HomeGroup());

    public void JoinGroup(HomeGroup newGroup)
    {
        LeaveGroup();
        group = newGroup;
        newGroup.Join(master);
    }

    public void LeaveGroup() => group?.Leave(master);

    public void BreakUpGroup()
    {
        group?.BreakUp();
        // A character that has left the group still refers to it, but isn't among its members.
        group = null;
    }

    public override void OnDestroy()
    {
        // The rest of the group needs another leader.
        LeaveGroup();
        group = null;
    }
}
