namespace Scenes.Protocol;

/// <summary>Just before the pool loads a record's scene.</summary>
public delegate void ScenePreLoad(ISceneInfo iSceneInfo);

/// <summary>A record's scene has loaded.</summary>
public delegate void SceneLoaded(int iStatus, ISceneInfo iSceneInfo);

/// <summary>A record's scene unloads.</summary>
public delegate void SceneUnloaded(int iStatus, ISceneInfo iSceneInfo);

/// <summary>How far a load is, from 0 to 1.</summary>
public delegate void SceneLoadProgress(ISceneInfo iSceneInfo, float iProgress);

/// <summary>Another scene became the active one.</summary>
public delegate void SceneChanged(string iLastScene, string iCurScene);
