namespace Simple.BehaviorTree;

public partial class DoChat
{
    // Chooses one of the owner's chats that fit the present talkers, at random and by weight.
    private void Choose(HomeCharacter me)
    {
        var fitting = new List<(HomeChatBubbleCA Chat, int Sum)>();
        var total = 0;
        foreach (var entry in me.ca.chatGroupList)
            if (entry.id.GetCA<HomeChatBubbleCA>() is { chatList.Count: > 0 } chat && chat.chatNumber == _characters.Count && HaveAll(chat))
                fitting.Add((chat, total += entry.weight));
        if (fitting.Count == 0 || total < 0)
            return;
        var drawn = KX.Basic.Random.Range(0, total);
        _selectCA = fitting.Find(candidate => candidate.Sum >= drawn).Chat;
        GiveRoles(_selectCA);
    }

    private bool HaveAll(HomeChatBubbleCA chat) =>
        chat.chatSpecifyList.TrueForAll(wish => _characters.Exists(candidate => candidate.ca.id == wish.id.id))
        && chat.chatList.TrueForAll(line => line.origin >= 1 && line.origin <= _characters.Count);

    // Characters that the chat names take their own lines; the others share the rest, the last character first.
    private void GiveRoles(HomeChatBubbleCA chat)
    {
        foreach (var wish in chat.chatSpecifyList)
            _specifyCharacters[wish.origin] = _characters.Find(character => character.ca.id == wish.id.id)!;
        var free = _characters.Except(_specifyCharacters.Values).ToList();
        if (chat.chatSpecifyList.Count == 0)
            free.Reverse();
        for (var slot = 1; slot <= _characters.Count; slot++)
            if (!_specifyCharacters.ContainsKey(slot) && free.Count > 0)
            {
                _specifyCharacters.Add(slot, free[^1]);
                free.RemoveAt(free.Count - 1);
            }
            else
                _specifyCharacters.TryAdd(slot, _characters[slot - 1]);
    }

    private void FaceEachOther(HomeCharacter me)
    {
        for (var place = 0; place < _characters.Count; place++)
            if (place == 2)
                _characters[place].stateMachine?.GotoState(enCharacterStates.emoj, ("dorm_stand_back", -2f));
            else if (_characters[place] is var other && other.ca.id != me.ca.id)
            {
                var isLeft = other.view!.LocalPosition.x < me.view!.LocalPosition.x;
                Turn(other, isLeft);
                Turn(me, !isLeft);
            }
    }

    private static void Turn(HomeCharacter character, bool right)
    {
        if (!character.IsIn(enCharacterStates.work))
            character.flipPart?.SetFlip(right);
    }
}
