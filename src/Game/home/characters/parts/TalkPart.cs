namespace tarn.home;

/// <summary>The speech of a character.</summary>
public class TalkPart : CharacterPart
{
    private const string Paper = "ui/speech";
    private const float HeadHeight = 3.1f;
    private const float Ease = 0.15f;

    /// <summary>The width that the coach's frame hides at each end of a room.</summary>
    private const float Edge = 0.6f;

    /// <summary>The gap between the bubbles of two characters who speak side by side, and that to the window's edge.</summary>
    private const float Gap = 0.3f;

    /// <summary>Those of all characters, so that their bubbles don't overlap.</summary>
    private static readonly List<TalkPart> All = [];

    private Action<string, float>? _switchState;
    private List<HomeChatContentCA> _contentList = [];
    private float _duration;
    private float _timer = -1;
    private int _talkIndex;
    private Bone? _head;

    public TalkBubble? talkBubble;

    /// <summary>The areas of all papers that are shown, in the world.</summary>
    internal static IEnumerable<Bounds> Shown => All
        .Where(static part => Alive(part.talkBubble) && part.talkBubble.Owner.Active)
        .SelectMany(static part => part.talkBubble!.Owner.GetAllBelow<SpriteRenderer>())
        .Select(static paper => paper.Bounds);

    /// <summary>Seconds until the bubble disappears, and until the talk is over.</summary>
    public float curTime = -1, totalTime = -1;
    public string resPath = "LocalModel/talkBubble";

    /// <summary>The index of its latest monologue, which it doesn't repeat at once.</summary>
    internal int lastMonologue = -1;

    public override enPart type => enPart.talk;

    public override bool OnInit()
    {
        talkBubble = master.resManager.GetRes<Template>(resPath, master)?.Instantiate(master.view).Get<TalkBubble>();
        if (talkBubble is null)
            return true;
        if (master is not HomePet && talkBubble.talkBtn is { } button)
            button.GetOrAdd<TouchHandler>().clickDownAction = _ =>
            {
                master.IsChatClick = true;
                button.SetActive(false);
            };
        talkBubble.Init();
        talkBubble.target = master.view;
        talkBubble.UnActive();
        _head = master.animePart?.Renderer?.Skeleton?.FindBone("head");
        All.Add(this);
        return true;
    }

    public void DoTalk(string path, float time)
    {
        SetTalkFace();
        curTime = totalTime = time;
        _timer = -1;
        Place(1);
        talkBubble?.SetRes(path, master);
    }

    /// <param name="action">Never called; the end of a chat shows in <see cref="isOver"/>.</param>
    public void DoChat(string content, string emoji, float bubbleTime, float waitTime, Action? action)
    {
        (curTime, totalTime, _timer) = (bubbleTime, bubbleTime + waitTime, -1);
        Place(1);
        if (!string.IsNullOrEmpty(content))
            talkBubble?.SetText(content);
        if (!string.IsNullOrEmpty(emoji))
            talkBubble?.SetRes(emoji, master);
        talkBubble?.Owner.SetActive(true);
        Place(1);
    }

    /// <summary>Says several lines one after the other; the action receives the animation for each.</summary>
    public void DoAutomaticTalk(List<HomeChatContentCA> contentList, Action<string, float>? switchState)
    {
        if (contentList.Count == 0)
        {
            totalTime = _timer = -1;
            return;
        }
        _contentList = contentList;
        _switchState = switchState;
        _timer = 0;
        _talkIndex = 0;
        curTime = totalTime = (float)contentList.Sum(static line => line.chatTime);
        Place(1);
        if (talkBubble?.automaticTalk?.Find("Img_BG")?.Get<SpriteRenderer>() is { } paper)
            paper.Sprite = master.resManager.GetRes<Sprite>(Paper, master);
        talkBubble?.Owner.SetActive(true);
        SayNext();
    }

    public bool isOver() => totalTime < 0;

    public void ShowBubble()
    {
        Place(1);
        talkBubble?.ShowButton();
    }

    public void HideBubble() => talkBubble?.Owner.SetActive(false);

    /// <summary>Turns the character and its partner towards each other.</summary>
    public void SetTalkFace()
    {
        if (master.targetCharacter is not { view: { } other } target)
            return;
        var isRight = other.LocalPosition.x > master.view!.LocalPosition.x;
        if (!master.IsIn(enCharacterStates.work))
            master.flipPart?.SetFlip(isRight);
        if (!target.IsIn(enCharacterStates.work))
            target.flipPart?.SetFlip(!isRight);
    }

    public override void OnUpdate()
    {
        if (totalTime < 0)
            return;
        Place(Ease);
        curTime -= Clock.Delta;
        totalTime -= Clock.Delta;
        if (curTime < 0)
        {
            talkBubble?.UnActive();
            _timer = -1;
        }
        else if (_timer >= 0 && (_timer += Clock.Delta) > _duration)
        {
            _timer = 0;
            SayNext();
        }
    }

    public override void OnDestroy()
    {
        All.Remove(this);
        if (Alive(talkBubble))
            talkBubble.Owner.Destroy();
        (talkBubble, _head) = (null, null);
    }

    private void SayNext()
    {
        if (_talkIndex >= _contentList.Count)
            return;
        var line = _contentList[_talkIndex++];
        _duration = (float)line.chatTime;
        talkBubble?.EnableAutomaticTalk(line.words.Replace("\\n", "\n"));
        Place(1);
        _switchState?.Invoke(line.actionName, (float)line.actionTime);
    }

    // Follows the head, but smooths out its movements.
    private void Place(float part)
    {
        if (!Alive(talkBubble) || _head is null || master.animePart?.Renderer is not { } figure)
            return;
        var (thing, end) = (talkBubble.Owner, figure.PlaceOf(_head) + new Vector3(0, HeadHeight, 0));
        thing.Position += (end - thing.Position) * part;
        if (master.curTile is null)
        {
            KeepInWindow(end, part);
            return;
        }
        if (master.Home.GetRoom(master.RoomIdx) is not { model: { } room } coach)
            return;
        var (left, right) = (room.Position.x + Edge, room.Position.x + coach.GetSize() - Edge);
        // Bubbles shown at once meet halfway between their speakers.
        foreach (var other in All)
        {
            if (other == this || !Alive(other.talkBubble) || !other.talkBubble.Owner.Active || other.master.RoomIdx != master.RoomIdx)
                continue;
            var (here, there) = (end.x, other.talkBubble.Owner.Position.x);
            if (there > here)
                right = MathF.Min(right, (here + there - Gap) / 2);
            else if (there < here)
                left = MathF.Max(left, (here + there + Gap) / 2);
        }
        talkBubble.KeepWithin(left, right, part);
    }

    // An actor stands in no coach whose frame would limit its words.
    private void KeepInWindow(Vector3 place, float part)
    {
        if (!Alive(master.Home.cam) || master.Home.cam.homeCamera is not { } camera)
            return;
        var seen = camera.WorldToScreen(place);
        talkBubble!.KeepWithin(camera.ScreenToWorld(seen with { x = 0 }).x + Gap, camera.ScreenToWorld(seen with { x = Screen.Width }).x - Gap, part);
    }
}
