namespace Plume;

/// <summary>The train behind runs at its speed.</summary>
public class TrailerTrainRunning(TrailerTrainCtrl owner) : TrailerTrainBase(owner);
