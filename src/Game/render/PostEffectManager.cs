/// <summary>Changes the whole picture of a battle.</summary>
public class PostEffectManager : ManagerBase;
