namespace tarn.home;

/// <summary>The views of the train.</summary>
public enum HomeMode
{
    None = 0,

    /// <summary>From outside.</summary>
    TrainMode = 1,

    /// <summary>Into the coaches.</summary>
    TrainInnerMode = 2,

    /// <summary>One room, to arrange it.</summary>
    DesignMode = 3,

    /// <summary>One piece of furniture, from near.</summary>
    FocusMode = 4,
}
