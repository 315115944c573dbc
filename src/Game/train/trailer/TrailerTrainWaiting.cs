namespace Plume;

/// <summary>The train behind waits for its sign.</summary>
public class TrailerTrainWaiting(TrailerTrainCtrl owner) : TrailerTrainBase(owner);
