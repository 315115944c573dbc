namespace Plume;

/// <summary>The model does nothing yet.</summary>
public class TrainEventNone(TrainBaseEvent owner) : TrainEventBase<TrainBaseEvent>(owner);
