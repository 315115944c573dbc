/// <summary>A condition and what follows from it.</summary>
public class ConditionLogicShellCA : ReflectLogicCA;
