namespace Plume;

/// <summary>A state of the train behind the player's.</summary>
public abstract class TrailerTrainBase(TrailerTrainCtrl owner) : TrainBase<TrailerTrainCtrl>(owner);
