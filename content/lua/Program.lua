-- Access to the program

-- One of the program's managers; nil for a missing one, if that is allowed
function Manager(name, mayBeMissing) return CS.CBus.Instance:GetManager(name, mayBeMissing or false) end

-- Seconds since 1970, by the clock of the game server when there is one
function Now() return os.time() - PlayerData.serverTimeOffset end

-- Opens and closes panels
function Panels() return Manager("UIManager") end
