using tarn.home.state;

namespace tarn.home.AI;

/// <summary>What somebody does who follows no behaviour: walks about, uses the furniture, and says something now and then.</summary>
internal sealed class Habits(HomeCharacter who)
{
    private float rest = Between(0.5f, 3);

    /// <param name="isFree">Otherwise he has something to do, but may talk over it.</param>
    public void Update(bool isFree)
    {
        if (who.curTile is null || who.stateMachine is not { } states || who.talkPart?.isOver() == false)
            return;
        if (isFree && states.curState is BornState)
            states.GotoState(enCharacterStates.idle, null, false, null);
        var isWorking = states.curState is WorkState;
        if (!isWorking && !(isFree && states.curState is IdleState) || (rest -= Clock.Delta) > 0)
            return;
        rest = Between(3, 8);
        var wish = Random.Shared.Next(10);
        if (wish < 4 && Speak() || isWorking)
            return;
        if (wish < 4 || wish > 6 || !UseFurniture())
            Walk();
    }

    private bool Speak()
    {
        if (who.ca.speakDefaultList is not { Count: > 0 } all || HomeCharacterManager.Current.IsSomebodyTalking(who.RoomIdx))
            return false;
        if (all[Random.Shared.Next(all.Count)].id.GetCA<HomeChatBubbleCA>() is not { } script)
            return false;
        who.talkPart?.DoAutomaticTalk([.. script.chatList.Select(static line => line.id.GetCA<HomeChatContentCA>()).OfType<HomeChatContentCA>()], Act);
        return true;
    }

    private void Act(string name, float seconds)
    {
        if (name != "" && who.IsIn(enCharacterStates.idle))
            who.stateMachine?.GotoState(enCharacterStates.emoj, (name, seconds), false, null);
    }

    private bool UseFurniture()
    {
        if (who.Home.GetRandomToOpFurniture(who) is not { } piece || piece == who.workPart?.lastWork || piece.GetCanReachToOpTile(who) is not { } tile)
            return false;
        HomeCharacterManager.Current.StartOp(who, piece.ufid, Array.IndexOf(piece.GetOpTileVoAry(), tile), Between(10, 25));
        return true;
    }

    private void Walk()
    {
        if (HomeCharacter.FindOpenTile(who.Home.GetRoom(who.RoomIdx)) is { isTarget: false } tile && tile != who.curTile)
            who.movePart?.MovePos(tile);
    }

    private static float Between(float least, float most) => least + (most - least) * Random.Shared.NextSingle();
}
