using tarn.home;

public partial class HomeFish
{
    private const float Turned = 0.7f;
    private const float LeastTurned = 0.3f;
    private const float UpChance = 0.35f;

    private readonly List<Contact> walls = [], others = [];
    private float collisionCheckTime = 0.2f, collisionCheckTimeRecord;

    private bool IsRoomArranged => _homeManager.homeMode == HomeMode.DesignMode;

    public override void FixedUpdate()
    {
        if (capsuleCollider is not null)
            capsuleCollider.Enabled = !IsRoomArranged;
        _rigidbody!.Velocity = Vector3.Zero;
        if (moveState == Waiting)
            return;
        if (IsRoomArranged)
        {
            moveState = Waiting;
            return;
        }
        if (targetForward.y != 0)
            ySpeed = MathF.CopySign(speed / 2, targetForward.y);
        _rigidbody.MoveTo(_view!.Position + _view.Forward * (Clock.Step * speed) + Vector3.Up * (Clock.Step * ySpeed));
    }

    public override void Update()
    {
        if (!isLoaded)
            return;
        timeRecord += Clock.Delta;
        fastTimeRecord += Clock.Delta;
        collisionCheckTimeRecord += Clock.Delta;
        if (isFast && fastTimeRecord > ca.fastMoveTime)
            (isFast, speed) = (false, (float)ca.speed);
        if (timeRecord > onceMoveTime + waitTime)
            RandomMoveState(false);
        if (moveState == Swimming)
            Avoid();
    }

    /// <summary>Darts off for a moment.</summary>
    public void FastMove()
    {
        if (!isLoaded)
            return;
        (isFast, fastTimeRecord, speed) = (true, 0, (float)ca.fastSpeed);
        if (moveState == Waiting)
            RandomMoveState(true);
        else if (ca.fastMoveTime + timeRecord >= onceMoveTime)
            timeRecord = onceMoveTime - (float)ca.fastMoveTime;
    }

    /// <summary>The box that the fish fills now.</summary>
    public Bounds GetTimeBounds(float time)
    {
        var centre = _view!.LocalPosition + new Vector3(0, halfFishHeight, 0);
        var turn = Quaternion.LookRotation(targetForward with { y = 0 });
        return Bounds.Around([centre + turn * boundMax, centre + turn * boundMin]);
    }

    private void RandomMoveState(bool forceMove)
    {
        timeRecord = 0;
        if (IsRoomArranged)
        {
            moveState = Waiting;
            return;
        }
        waitTime = Any(waitMinTime, waitMaxTime);
        if (!forceMove && Chance(waitProbability))
        {
            (onceMoveTime, moveState) = (0, Waiting);
            return;
        }
        (onceMoveTime, moveState) = (moveTime, Swimming);
        DoRotate(Choose(GetTimeBounds(0)));
    }

    /// <summary>Away from the sides that are near, otherwise anywhere.</summary>
    private Vector3 Choose(Bounds box)
    {
        var up = box.Max.y > boundTop - Margin ? -1 : box.Min.y < boundBottom + Margin ? 1 : Chance(UpChance) ? 1 : -1;
        var (right, rightLow, rightHigh) = Side(box.Max.x > boundRight - Margin, box.Min.x < boundLeft + Margin);
        var (ahead, aheadLow, aheadHigh) = Side(box.Max.z > boundForward - Margin, box.Min.z < boundBack + Margin);
        return new(2 * right * Any(rightLow, aheadHigh), up, 2 * ahead * Any(aheadLow, rightHigh));

        static (int, float, float) Side(bool isAtEnd, bool isAtStart) =>
            isAtEnd ? (-1, Turned, Turned) : isAtStart ? (1, Turned, Turned) : (Chance(0.5f) ? 1 : -1, LeastTurned, 1);
    }

    private void DoRotate(Vector3 dir)
    {
        targetForward = dir;
        tween?.Kill();
        var (from, to) = (_view!.LocalRotation, Quaternion.LookRotation(dir with { y = 0 }));
        var view = _view;
        tween = Tweens.Value(0, 1, MathF.Max(Clock.Delta, Clock.Step) * rotateRatio, share => view.LocalRotation = Quaternion.Slerp(from, to, share), view);
    }

    private void Meet(Contact contact)
    {
        var list = ListOf(contact);
        if (!list.Contains(contact))
            list.Add(contact);
    }

    private void Part(Contact contact) => ListOf(contact).Remove(contact);

    private List<Contact> ListOf(Contact contact) => contact.Other.Name.Contains(WallName) ? walls : others;

    private void Avoid()
    {
        if (walls.Count > 0)
            AvoidWalls();
        if (collisionCheckTimeRecord <= collisionCheckTime)
            return;
        collisionCheckTimeRecord = 0;
        var away = Vector3.Zero;
        foreach (var contact in others)
            if (Alive(contact.Other))
                away += _view!.LocalPosition - contact.Other.Owner.LocalPosition;
        if (away != Vector3.Zero)
            DoRotate(away.Normalized + targetForward with { y = 0 });
    }

    private void AvoidWalls()
    {
        var ahead = targetForward with { y = 0 };
        var (away, isUpright) = (Vector3.Zero, true);
        foreach (var contact in walls)
        {
            if (!Alive(contact.Other))
                continue;
            var side = (contact.Other.Owner.LocalPosition - tankLocalCenter).Normalized;
            if (MathF.Abs(side.y) > 0.8f)
            {
                away -= new Vector3(0, side.y, 0);
                isUpright = false;
                continue;
            }
            var inwards = contact.Point is { } point ? (owner!.view!.Position + tankLocalCenter - point).Normalized : -side;
            if (Vector3.Dot(ahead, inwards) < 0)
                away += inwards;
        }
        if (isUpright)
            away.y = 0;
        if (away != Vector3.Zero)
            DoRotate(away.Normalized + ahead.Normalized);
    }
}
