namespace Adv;

public partial class GameManager
{
    /// <summary>The button that is cloned for each item.</summary>
    public SceneObject? go_item;

    public SceneObject? tran_content;
    public List<ItemClick> itemList = [];

    /// <summary>The controls of each mode, in the order of <see cref="enModeType"/>.</summary>
    public SceneObject[] go_modeui = [];

    /// <summary>The button that is there while the player stands at a mine.</summary>
    public SceneObject? go_mine;

    public void SetUIMode(enModeType type)
    {
        for (var index = 0; index < go_modeui.Length; index++)
            go_modeui[index].SetActive(index == (int)type);
    }

    public void SetMineMode()
    {
        if (c_player?.curMode is AttackMode)
            c_player.ChangeMode(enModeType.mine);
    }

    public void SetCaptureMode() => SetUIMode(enModeType.creature);

    public void FishButton() => (c_player?.curMode as FishMode)?.Cast();

    /// <summary>A fish bites.</summary>
    public void CatchFish() => (c_player?.curMode as FishMode)?.EnterMode(enFishMode.catchFish);

    public void OnClickThrow() => c_player?.captureMode.ReadyThrow();

    public void OnReleaseThrow() => c_player?.captureMode.ThrowOut();

    public void OnBeginDrag() { }

    public void OnDrag(Vector2 direction) { }

    /// <summary>Adds the button of a skill that the player triggers himself.</summary>
    public void AddItem(int id, string name)
    {
        if (!Alive(go_item))
            return;
        var button = go_item.Clone(tran_content);
        var click = button.GetOrAdd<ItemClick>();
        click.Init(id, name);
        itemList.Add(click);
        button.SetActive(true);
    }

    /// <summary>Triggers an item's skill; true when it is used up.</summary>
    public bool UseItem(int id)
    {
        if (c_player?.attackMode.skillPart is not { } known || known.CastSkillByID(id) is null)
            return false;
        // Skills that aren't items may react to the same trigger.
        if (known.skills.Exists(skill => skill.skillid == id && skill.GetSkillType() == enSkillType.item && !skill.IsSpent))
            return false;
        itemList.RemoveAll(item => item.sid == id);
        return true;
    }
}
