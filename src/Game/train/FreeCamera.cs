/// <summary>The rig that carries the train view's camera.</summary>
public class FreeCamera : Component
{
    /// <summary>The player may move the camera.</summary>
    public bool enableInputCapture;

    /// <summary>Places and turns the rig, and puts the camera inside it.</summary>
    public void SetCamera(Vector3 position_1, Vector3 rotation, Vector3 position_2)
    {
        Owner.LocalPosition = position_1;
        Owner.LocalEulerAngles = rotation;
        Owner.Find("Main_Camera")!.LocalPosition = position_2;
    }
}
