namespace Plume;

/// <summary>The model isn't animated yet.</summary>
public class TrainEventNone(TrainBaseEvent owner) : TrainEventBase<TrainBaseEvent>(owner);
