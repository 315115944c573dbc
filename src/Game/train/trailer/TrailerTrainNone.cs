namespace Plume;

/// <summary>Nobody follows.</summary>
public class TrailerTrainNone(TrailerTrainCtrl owner) : TrailerTrainBase(owner);
