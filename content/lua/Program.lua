-- Access to the program's managers

-- One of the program's managers, or nil if it is missing and "mayBeMissing" is set
function Manager(name, mayBeMissing) return CS.CBus.Instance:GetManager(name, mayBeMissing or false) end

-- Seconds since 1970, by the game server's clock if there is a server
function Now() return os.time() - PlayerData.serverTimeOffset end

-- The manager that opens and closes panels
function Panels() return Manager("UIManager") end
