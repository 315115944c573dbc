namespace R.MapEvent;

// The position of the map's camera in a view.
public partial class MapSessionManager
{
    private static readonly Vector3 BehindTrain = new(0, 1.8f, -25);

    private Camera? _mainCamera;
    private Action? _onCompleted;

    private Camera? MapCamera => Alive(_mainCamera) ? _mainCamera : _mainCamera = TrainCameras.GetCamera(enCameraType.World);

    /// <summary>Moves the camera to the current view, then calls back.</summary>
    public void MoveTo(Action? completeCallback)
    {
        if (MapCamera is null || currentSession is not { } session)
            return;
        var (isSlow, seconds) = (session.durationFrame > 0, session.durationFrame * GameSetting.Instance.frameTime);
        var ca = session.ca;
        // The player may be in another view when this move ends.
        Action? arrived = completeCallback is null ? null : () =>
        {
            if (currentSession == session)
                completeCallback();
        };
        if (ca.cameraPath == "")
        {
            var replaced = Await(arrived);
            SetPosition(new(ca.cameraPosX, ca.cameraPosY, ca.cameraPosZ), isSlow, seconds);
            SetRotation(Quaternion.Euler(ca.cameraRotX, ca.cameraRotY, ca.cameraRotZ), isSlow, seconds);
            replaced?.Invoke();
        }
        else
            MoveTo(ca.cameraPath, isSlow, seconds, arrived);
        if (!isSlow)
            OnMoveCompleted();
    }

    /// <summary>Moves the camera to the position of one of the map's other cameras.</summary>
    public void MoveTo(string targetPath, bool useTween, float duration, Action? completeCallback)
    {
        if (World.Active.Name != MainManager.TRAIN_MAP_SCENE_NAME || MapCamera is null)
        {
            Await(completeCallback)?.Invoke();
            return;
        }
        var target = World.Active.Roots.First(root => root.Name == DefaultCameraSystemPath).Find(targetPath)?.Get<Camera>()
            ?? throw new KeyNotFoundException($"The map has no camera '{targetPath}'.");
        var replaced = Await(completeCallback);
        SetPosition(target.Owner.Position, useTween, duration);
        SetRotation(target.Owner.Rotation, useTween, duration);
        SetFieldOfView(target.FieldOfView, useTween, duration);
        SetFarClipPlane(target.Far, useTween, duration);
        replaced?.Invoke();
        OnMoveCompleted();
    }

    /// <summary>Moves the camera back behind the train.</summary>
    public void ResetCamera(bool useTween, float tweenTime)
    {
        if (MapCamera is not { } camera)
            return;
        StopCamera();
        if (useTween)
        {
            Tweens.MoveLocal(camera.Owner, BehindTrain, tweenTime).OnComplete(OnMoveCompleted);
            Tweens.RotateLocal(camera.Owner, Vector3.Zero, tweenTime).OnComplete(OnMoveCompleted);
        }
        else
            (camera.Owner.LocalPosition, camera.Owner.LocalRotation) = (BehindTrain, Quaternion.Identity);
        SetFarClipPlane(GameSetting.Instance.currentVisualFarNum, useTween, tweenTime);
        if (CBus.Instance.GetCA(99900001) is DefaultConfigCA config)
            SetFieldOfView((float)config.FieldOfView, useTween, tweenTime);
        // A script may still wait for the move that this one has replaced.
        OnMoveCompleted();
    }

    public void SetPosition(Vector3 point, bool isTween, float tweenTime)
    {
        if (isTween)
            Tweens.Move(MapCamera!.Owner, point, tweenTime).OnComplete(OnMoveCompleted);
        else
            MapCamera!.Owner.Position = point;
    }

    public void SetRotation(Quaternion rotation, bool isTween, float tweenTime)
    {
        if (isTween)
            Tweens.Rotate(MapCamera!.Owner, rotation.EulerAngles, tweenTime).OnComplete(OnMoveCompleted);
        else
            MapCamera!.Owner.Rotation = rotation;
    }

    public void SetFieldOfView(float value, bool isTween, float tweenTime)
    {
        var camera = MapCamera!;
        // What shows the train's speed widens the same camera's view.
        Journey?.EndRushEffects();
        if (isTween)
            Tweens.Value(camera.FieldOfView, value, tweenTime, view => camera.FieldOfView = view, camera).OnComplete(OnMoveCompleted);
        else
            camera.FieldOfView = value;
    }

    public void SetFarClipPlane(float value, bool isTween, float tweenTime)
    {
        var camera = MapCamera!;
        if (isTween)
            Tweens.Value(camera.Far, value, tweenTime, far => camera.Far = far, camera);
        else
            camera.Far = value;
    }

    public void EnableFreeCameraInput(bool isOn)
    {
        if (Journey?.FreeCamera is not { } rig || !Alive(rig))
            return;
        (rig.Enabled, rig.enableInputCapture) = (isOn, isOn);
    }

    /// <summary>Lets the player look around a little, within the limits.</summary>
    public void EnableSessionCameraInput(bool enabled, int rotationMinX, int rotationMaxX, int rotationMinY, int rotationMaxY)
    {
        if (MapCamera?.Owner.Get<SessionCamera>() is not { } look)
            return;
        look.minX = rotationMinX;
        look.maxX = rotationMaxX;
        look.minY = rotationMinY;
        look.maxY = rotationMaxY;
        look.Enabled = enabled;
    }

    // Called at the end of each tween of a move; only the last one counts.
    private void OnMoveCompleted()
    {
        if (MapCamera is not { } camera || Tweens.Has(camera.Owner) || _onCompleted is not { } completed)
            return;
        _onCompleted = null;
        completed();
        currentSession?.OnAfterMove();
    }

    /// <summary>Stops the present move, and returns the callback that waits for its end: a script may have to go on.</summary>
    private Action? Await(Action? completeCallback)
    {
        StopCamera();
        var replaced = _onCompleted;
        _onCompleted = completeCallback;
        return replaced;
    }

    /// <summary>Stops the camera's move without calling back.</summary>
    private void ForgetMove()
    {
        _onCompleted = null;
        StopCamera();
    }

    private void StopCamera()
    {
        if (!Alive(_mainCamera))
            return;
        Tweens.Kill(_mainCamera.Owner);
        Tweens.Kill(_mainCamera);
    }
}
