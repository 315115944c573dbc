// The views of the train that screens switch between.
public partial class UIManager
{
    /// <summary>Moves the train's camera to one of its views. Does nothing in scenes without that camera.</summary>
    /// <param name="index">The view's index in the list of the train's cameras.</param>
    /// <param name="lastPath">The path of an object that only the previous view shows, and that is hidden now.</param>
    public void SetCamera(Vector3 position, Vector3 rotation, Vector3 position_2, int index, string lastPath)
    {
        if (World.Find("FreeCamera")?.Get<FreeCamera>() is not { } rig)
            return;
        if (Partner.Manager<TrainManager>().InternalTrainManager is { } train)
            Choose(train, rig, train.TrainCameraCA!.trainCameraList[index], lastPath);
        rig.SetCamera(position, rotation, position_2);
    }

    private static void Choose(Plume.InternalTrainManager train, FreeCamera rig, TrainCameraListFVO view, string lastPath)
    {
        var becomesRushView = view.isRushView && !train._isRushView;
        train._isRushView = view.isRushView;
        if (becomesRushView && train.isSpeed)
            train.MainCamera!.FieldOfView = (float)train._viewField2;
        if (becomesRushView && train.isReduce)
            train.MainCamera!.FieldOfView = (float)train._viewFieldBase;
        var camera = rig.Owner.Find("Main_Camera")!;
        if (!string.IsNullOrEmpty(view.nodePath))
            camera.Find(view.nodePath)!.SetActive(true);
        if (!string.IsNullOrEmpty(lastPath))
            camera.Find(lastPath)!.SetActive(false);
        rig.enableInputCapture = view.isCanMove;
    }
}
