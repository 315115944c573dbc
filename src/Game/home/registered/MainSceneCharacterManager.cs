/// <summary>Registered for: main scene character.</summary>
public class MainSceneCharacterManager : ManagerBase;
