namespace Plume;

/// <summary>A state of the train beside the player's.</summary>
public abstract class DisplayTrainBase(DisplayTrainCtrl owner) : TrainBase<DisplayTrainCtrl>(owner);
