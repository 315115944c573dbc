namespace Plume;

/// <summary>The blow has been struck.</summary>
public class StrikeFinish(InnerTrainCtrl owner) : StrikeBase(owner);
