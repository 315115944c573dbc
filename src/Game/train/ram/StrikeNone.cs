namespace Plume;

/// <summary>There is nothing to ram.</summary>
public class StrikeNone(InnerTrainCtrl owner) : StrikeBase(owner);
