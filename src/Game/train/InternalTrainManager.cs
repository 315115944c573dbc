namespace Plume;

/// <summary>The train's journey as the scene sees it.</summary>
public class InternalTrainManager : Component
{
    /// <summary>The view is one of those that widen with the speed.</summary>
    public bool _isRushView;

    public bool isSpeed;
    public bool isReduce;
    public double _viewField2;
    public double _viewFieldBase;
    public Camera? MainCamera;

    /// <summary>The views that the player can choose from.</summary>
    public TrainCameraConfigCA? TrainCameraCA;
}
