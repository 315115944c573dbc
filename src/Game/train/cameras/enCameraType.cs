/// <summary>The views that have a camera of their own.</summary>
public enum enCameraType
{
    /// <summary>The world map and the train.</summary>
    World = 0,
    Env = 1,
    CoachInner = 2,
    Store = 3,
    CoachFactory = 4,
    Max = 5,
    Passenger = 6,
}
