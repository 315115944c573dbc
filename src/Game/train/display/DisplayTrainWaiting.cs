namespace Plume;

/// <summary>The other train keeps the speed that it was given until its time has come.</summary>
public class DisplayTrainWaiting(DisplayTrainCtrl owner) : DisplayTrainBase(owner);
