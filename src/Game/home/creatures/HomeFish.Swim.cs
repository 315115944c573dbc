using tarn.home;

public partial class HomeFish
{
    private const float Turned = 0.7f;
    private const float LeastTurned = 0.3f;
    private const float UpChance = 0.35f;

    /// <summary>In degrees a second.</summary>
    private const float FlipSpeed = 1500;

    private readonly List<Contact> _walls = [], _others = [];
    private float _collisionCheckInterval = 0.2f, _sinceCollisionCheck, _flip;

    private bool IsRoomArranged => _homeManager.homeMode == HomeMode.DesignMode;

    public override void FixedUpdate()
    {
        if (_capsuleCollider is not null)
            _capsuleCollider.Enabled = !IsRoomArranged;
        _rigidbody!.Velocity = Vector3.Zero;
        if (_moveState == Waiting)
            return;
        if (IsRoomArranged)
        {
            _moveState = Waiting;
            return;
        }
        if (_targetForward.y != 0)
            ySpeed = MathF.CopySign(speed / 2, _targetForward.y);
        _rigidbody.MoveTo(_view!.Position + _view.Forward * (Clock.Step * speed) + Vector3.Up * (Clock.Step * ySpeed));
    }

    public override void Update()
    {
        if (!isLoaded)
            return;
        _elapsed += Clock.Delta;
        _fastElapsed += Clock.Delta;
        _sinceCollisionCheck += Clock.Delta;
        if (_isFast && _fastElapsed > ca.fastMoveTime)
            (_isFast, speed) = (false, (float)ca.speed);
        if (_elapsed > _swimTime + _waitTime)
            RandomMoveState(false);
        if (_moveState == Swimming)
            Avoid();
        Flip();
    }

    /// <summary>Swims fast for a moment.</summary>
    public void FastMove()
    {
        if (!isLoaded)
            return;
        (_isFast, _fastElapsed, speed) = (true, 0, (float)ca.fastSpeed);
        if (_moveState == Waiting)
            RandomMoveState(true);
        else if (ca.fastMoveTime + _elapsed >= _swimTime)
            _elapsed = _swimTime - (float)ca.fastMoveTime;
    }

    /// <summary>The fish's current bounding box.</summary>
    public Bounds GetTimeBounds(float time)
    {
        var centre = _view!.LocalPosition + new Vector3(0, _halfFishHeight, 0);
        var turn = Quaternion.LookRotation(_targetForward with { y = 0 });
        return Bounds.Around([centre + turn * _boundMax, centre + turn * _boundMin]);
    }

    private void RandomMoveState(bool forceMove)
    {
        _elapsed = 0;
        if (IsRoomArranged)
        {
            _moveState = Waiting;
            return;
        }
        _waitTime = RandomBetween(waitMinTime, waitMaxTime);
        if (!forceMove && Chance(waitProbability))
        {
            (_swimTime, _moveState) = (0, Waiting);
            return;
        }
        (_swimTime, _moveState) = (moveTime, Swimming);
        DoRotate(Choose(GetTimeBounds(0)));
    }

    /// <summary>A direction away from sides that are near, otherwise a random one.</summary>
    private Vector3 Choose(Bounds box)
    {
        var up = box.Max.y > _boundTop - Margin ? -1 : box.Min.y < _boundBottom + Margin ? 1 : Chance(UpChance) ? 1 : -1;
        var (right, rightLow, rightHigh) = Side(box.Max.x > _boundRight - Margin, box.Min.x < _boundLeft + Margin);
        var (ahead, aheadLow, aheadHigh) = Side(box.Max.z > _boundForward - Margin, box.Min.z < _boundBack + Margin);
        return new(2 * right * RandomBetween(rightLow, aheadHigh), up, 2 * ahead * RandomBetween(aheadLow, rightHigh));

        static (int, float, float) Side(bool isAtEnd, bool isAtStart) =>
            isAtEnd ? (-1, Turned, Turned) : isAtStart ? (1, Turned, Turned) : (Chance(0.5f) ? 1 : -1, LeastTurned, 1);
    }

    private void DoRotate(Vector3 direction)
    {
        _targetForward = direction;
        _tween?.Kill();
        var (from, to) = (_view!.LocalRotation, Quaternion.LookRotation(direction with { y = 0 }));
        var view = _view;
        _tween = Tweens.Value(0, 1, MathF.Max(Clock.Delta, Clock.Step) * rotateRatio, share => view.LocalRotation = Quaternion.Slerp(from, to, share), view);
    }

    // The picture is flat, so it stays parallel to the glass, and flips over when the fish turns round.
    private void Flip()
    {
        if (_picture is null)
            return;
        _flip = Math.Clamp(_flip + (_view!.Forward.x < 0 ? FlipSpeed : -FlipSpeed) * Clock.Delta, 0, 180);
        _picture.Rotation = Quaternion.Euler(0, _flip, 0);
    }

    private void Meet(Contact contact)
    {
        var list = ListOf(contact);
        if (!list.Contains(contact))
            list.Add(contact);
    }

    private void Part(Contact contact) => ListOf(contact).Remove(contact);

    private List<Contact> ListOf(Contact contact) => contact.Other.Name.Contains(WallName) ? _walls : _others;

    private void Avoid()
    {
        if (_walls.Count > 0)
            AvoidWalls();
        if (_sinceCollisionCheck <= _collisionCheckInterval)
            return;
        _sinceCollisionCheck = 0;
        var away = Vector3.Zero;
        foreach (var contact in _others)
            if (Alive(contact.Other) && contact.Other.Body is { } other)
                away += _view!.LocalPosition - other.Owner.LocalPosition;
        if (away != Vector3.Zero)
            DoRotate(away.Normalized + _targetForward with { y = 0 });
    }

    private void AvoidWalls()
    {
        var ahead = _targetForward with { y = 0 };
        var (away, isUpright) = (Vector3.Zero, true);
        foreach (var contact in _walls)
        {
            if (!Alive(contact.Other))
                continue;
            var side = (contact.Other.Owner.LocalPosition - _tankLocalCenter).Normalized;
            if (MathF.Abs(side.y) > 0.8f)
            {
                away -= new Vector3(0, side.y, 0);
                isUpright = false;
                continue;
            }
            var inwards = contact.Point is { } point ? (owner!.view!.Position + _tankLocalCenter - point).Normalized : -side;
            if (Vector3.Dot(ahead, inwards) < 0)
                away += inwards;
        }
        if (isUpright)
            away.y = 0;
        if (away != Vector3.Zero)
            DoRotate(away.Normalized + ahead.Normalized);
    }
}
