/// <summary>Who stands about on the main screen.</summary>
public class MainSceneCharacterManager : ManagerBase;
